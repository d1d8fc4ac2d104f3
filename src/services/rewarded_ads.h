// Rewarded advertisements. On this device there are none to see: a loaded one pays its reward at once.
#pragma once

#include <string>

#include "services/answer.h"

namespace Tessera {

class ServiceLink;

class RewardedAdsClient {
 public:
  explicit RewardedAdsClient(ServiceLink& link) : link_(link) {}

  void Load(std::string adUnitId, OnAnswer<Accepted> done);
  bool CanShow() const { return isLoaded_; }
  // Done when the reward is earned, no record when the player closed it before. Each one shows once.
  void Show(OnAnswer<Accepted> done);

 private:
  ServiceLink& link_;
  bool isLoaded_ = false;
};

// Of the running game.
RewardedAdsClient& RewardedAds();

}  // namespace Tessera
