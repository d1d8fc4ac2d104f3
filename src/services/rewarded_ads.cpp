#include "services/rewarded_ads.h"

#include "services/service_link.h"

namespace Tessera {

void RewardedAdsClient::Load(std::string, OnAnswer<Accepted> done) {
  isLoaded_ = false;
  const auto loaded = [this, done = std::move(done)](const Answer<Accepted>& answer) {
    isLoaded_ = answer.IsDone();
    if (done) done(answer);
  };
  link_.Send<Accepted>("AdLoad", loaded, [](auto&) { return Accepted(); });
}

void RewardedAdsClient::Show(OnAnswer<Accepted> done) {
  const bool wasLoaded = std::exchange(isLoaded_, false);
  link_.Send<Accepted>("AdShow", std::move(done), [wasLoaded](auto&) {
    if (!wasLoaded) Refuse(ServiceErrors::kInvalidRequest, "NotLoaded", "No advertisement is loaded.");
    return Accepted();
  });
}

}  // namespace Tessera
