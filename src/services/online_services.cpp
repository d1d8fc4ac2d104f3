#include "services/online_services.h"

#include <cstdlib>

#include "services/service_link.h"

namespace Tessera {

namespace {
OnlineServices* running = nullptr;
}

OnlineServices::OnlineServices(OnlineServicesOptions options)
    : link_(std::make_unique<ServiceLink>(std::move(options))),
      playFab(*link_),
      firestore(*link_),
      auth(*link_),
      messaging(*link_),
      analytics(*link_),
      store(*link_),
      ads(*link_),
      review(*link_),
      adConsent(*link_) {
  if (!running) running = this;
}

OnlineServices::~OnlineServices() {
  if (running == this) running = nullptr;
}

OnlineServices& OnlineServices::Get() {
  return *running;
}

std::filesystem::path OnlineServices::DefaultStore() {
  const char* data = std::getenv("XDG_DATA_HOME");
  const char* home = std::getenv("HOME");
  const std::filesystem::path folder =
      data && *data ? std::filesystem::path(data) : std::filesystem::path(home ? home : ".") / ".local/share";
  std::error_code ignored;
  const bool hasOldFolder = std::filesystem::exists(folder / "larkspire", ignored);  // of earlier versions
  return folder / (hasOldFolder ? "larkspire" : "Larkspire") / "services.db";
}

void OnlineServices::Update(double seconds) {
  link_->Update(seconds);
}

PlayFabClientAPI& PlayFab() {
  return OnlineServices::Get().playFab;
}
FirestoreClient& Firestore() {
  return OnlineServices::Get().firestore;
}
FirebaseAuthClient& FirebaseAuth() {
  return OnlineServices::Get().auth;
}
CloudMessagingClient& CloudMessaging() {
  return OnlineServices::Get().messaging;
}
AnalyticsClient& Analytics() {
  return OnlineServices::Get().analytics;
}
StoreClient& GameStore() {
  return OnlineServices::Get().store;
}
RewardedAdsClient& RewardedAds() {
  return OnlineServices::Get().ads;
}
StoreReviewClient& StoreReview() {
  return OnlineServices::Get().review;
}
AdConsentClient& AdConsent() {
  return OnlineServices::Get().adConsent;
}

}  // namespace Tessera
