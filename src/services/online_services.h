// Holds the clients of the online services, except ChatClient. They use a local service that keeps its data
// in one file, the store. Several copies of the game can run at once and share the store: their players meet
// in rankings and chat, and a copy notices if its account is played elsewhere. Invented players have scores
// and messages, too.
//
//   OnlineServices services({.store = folder / "services.db", .deviceId = id});
//   each frame: services.Update(seconds);   // before Engine::RunFrame
#pragma once

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "services/database.h"
#include "services/firebase_auth.h"
#include "services/firestore.h"
#include "services/messaging.h"
#include "services/platform_prompts.h"
#include "services/playfab.h"
#include "services/rewarded_ads.h"
#include "services/store_client.h"

namespace Tessera {

struct OnlineServicesOptions {
  std::filesystem::path store;
  std::string deviceId;  // the same at every start on this device
  // A name for the person who plays. Devices with the same `identity` get the same account when they sign in
  // with the same provider, such as Facebook.
  std::string identity = "player";
  std::vector<StoreProduct> products;
  // If false, there is no worker thread, and Update processes the requests. This makes simulations
  // reproducible.
  bool usesWorker = true;
  // The services' clock. If empty, the machine's clock is used.
  std::function<DateTime()> clock;
  double longestLock = Database::kLongestLock;  // seconds that a request waits for a locked store
  // Returns whether the player is waiting for the services. If so, new requests have a shorter time-out.
  std::function<bool()> isAwaited;
};

class OnlineServices {
 public:
  explicit OnlineServices(OnlineServicesOptions options);
  // Tries to complete the pending requests, so that the last saves arrive. Delivers no more answers.
  ~OnlineServices();
  OnlineServices(const OnlineServices&) = delete;

  // Returns the services of the running game. If a test creates more, Get() still returns the first ones.
  static OnlineServices& Get();

  // The default store, shared by all copies of the game that this user runs.
  static std::filesystem::path DefaultStore();

  // Delivers the answers that have arrived. Call once per frame.
  void Update(double seconds);
  // For clients that are created later, such as ChatClient.
  ServiceLink& Link() { return *link_; }

  // Seconds after which a request without an answer fails. While the player is waiting, kLongestAwaited is
  // the limit for all attempts of a request together.
  static constexpr double kLongestWait = 15, kLongestAwaited = 8;

 private:
  std::unique_ptr<ServiceLink> link_;

 public:
  PlayFabClientAPI playFab;
  FirestoreClient firestore;
  FirebaseAuthClient auth;
  CloudMessagingClient messaging;
  AnalyticsClient analytics;
  StoreClient store;
  RewardedAdsClient ads;
  StoreReviewClient review;
  AdConsentClient adConsent;
};

}  // namespace Tessera
