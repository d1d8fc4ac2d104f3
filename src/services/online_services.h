// The online services as the running game holds them. Behind the clients stands a local service in one file,
// which several running games share: players on one machine meet in rankings and chat, and a second sign-in
// to an account is seen by the first. A store that doesn't exist yet is created and peopled by itself.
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
  std::string deviceId;  // the device's stable identifier
  // Who sits at the device. Games with the same name reach the same accounts through the sign-in buttons.
  std::string identity = "player";
  std::vector<StoreProduct> products;  // what the store offers
  // Off, the work is done inside Update, so that simulated hours repeat exactly.
  bool usesWorker = true;
  // The services' clock; empty means the machine's.
  std::function<DateTime()> clock;
  double longestLock = Database::kLongestLock;  // seconds for which a request waits for the store
  // Whether the player looks at a screen that waits for what is asked now.
  std::function<bool()> isAwaited;
};

class OnlineServices {
 public:
  explicit OnlineServices(OnlineServicesOptions options);
  // Finishes what was asked for, so that last saves arrive, but answers no more.
  ~OnlineServices();
  OnlineServices(const OnlineServices&) = delete;

  // The services of the running game; there may be more in tests, and the first one counts.
  static OnlineServices& Get();

  // Where the games of this user find each other: beside his progress, so that one folder holds all.
  static std::filesystem::path DefaultStore();

  // Delivers the answers that have arrived. Once a frame.
  void Update(double seconds);
  // For clients that are made later, as the chat's.
  ServiceLink& Link() { return *link_; }

  // A request without an answer fails after so many seconds; an awaited one sooner, so that the player knows
  // more within ten.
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
