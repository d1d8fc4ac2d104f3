// Rewarded advertisements. The local services have none to show and grant the reward at once.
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
  // Answers Done if the reward is earned, or NoRecord if the player closed the advertisement too early. Each
  // loaded advertisement can be shown once.
  void Show(OnAnswer<Accepted> done);

 private:
  ServiceLink& link_;
  bool isLoaded_ = false;
};

// The running game's client.
RewardedAdsClient& RewardedAds();

}  // namespace Tessera
