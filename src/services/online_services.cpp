#include "services/online_services.h"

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
      ads(*link_) {
  if (!running) running = this;
}

OnlineServices::~OnlineServices() {
  if (running == this) running = nullptr;
}

OnlineServices& OnlineServices::Get() {
  return *running;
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
StoreClient& Store() {
  return OnlineServices::Get().store;
}
RewardedAdsClient& RewardedAds() {
  return OnlineServices::Get().ads;
}

}  // namespace Tessera
