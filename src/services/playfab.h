// The back end of accounts, player data, title data, leaderboards and events. Requests and answers carry the
// service's own field names. Requests act for the signed-in player; those that can be asked before the
// login say so.
#pragma once

#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <variant>
#include <vector>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "services/answer.h"

namespace Tessera {

class ServiceLink;

// --- Account

struct PlayerProfileModel {
  std::optional<std::string> AvatarUrl;
  std::optional<std::string> DisplayName;
  std::optional<std::string> PlayerId;
  RECORD_FIELDS(AvatarUrl, DisplayName, PlayerId)
};

struct LoginWithCustomIDRequest {
  std::string CustomId;  // the id of the user signed in with FirebaseAuth; any other is refused
  bool CreateAccount = false;
  bool GetPlayerProfile = false;
};

struct LoginResult {
  std::string PlayFabId;
  std::string EntityId;  // of the entity token
  bool NewlyCreated = false;
  std::optional<PlayerProfileModel> PlayerProfile;  // when asked for
};

// --- Data

enum class UserDataPermission { Private, Public };

struct UserDataRecord {
  std::string Value;
};

struct GetUserDataRequest {
  std::vector<std::string> Keys;
  std::string PlayFabId;  // of another player, whose public data can be read; empty means the own data
};

struct UpdateUserDataRequest {
  OrderedMap<std::string, std::string> Data;
  UserDataPermission Permission = UserDataPermission::Private;
  // Judges each value that would be replaced; a no refuses the request with kConflict. The service's thread
  // asks, and nobody else can write in between.
  std::function<bool(const std::string& stored)> MayReplace;
};

struct TitleNewsItem {
  std::string Title, Body;
};

// --- Leaderboards

struct PlayerLeaderboardEntry {
  std::optional<std::string> DisplayName;
  std::string PlayFabId;
  int Position = 0;  // the first is 0
  std::optional<PlayerProfileModel> Profile;
  int StatValue = 0;
  RECORD_FIELDS(DisplayName, PlayFabId, Position, Profile, StatValue)
};

// What the entries' profiles tell of the players.
struct PlayerProfileViewConstraints {
  bool ShowAvatarUrl = false, ShowDisplayName = false, ShowTags = false;
};

struct GetLeaderboardRequest {
  std::string StatisticName;
  int StartPosition = 0;
  int MaxResultsCount = 10;    // up to 100
  std::optional<int> Version;  // an older season; absent means the running one
  PlayerProfileViewConstraints ProfileConstraints = {};
};

struct GetLeaderboardAroundPlayerRequest {
  std::string StatisticName;
  int MaxResultsCount = 10;
  std::optional<int> Version;
};

struct GetLeaderboardResult {
  std::vector<PlayerLeaderboardEntry> Leaderboard;  // highest value first
  int Version = 0;
};

struct StatisticUpdate {
  std::string StatisticName;
  int Value = 0;
};

// --- Events, coupons and receipts

using EventValue = std::variant<std::string, int64_t, DateTime, std::vector<std::string>>;
using EventBody = OrderedMap<std::string, EventValue>;

struct GrantedItem {
  std::string ItemId;
  std::string DisplayName;  // for coupons the reward: "key,amount/key,amount"
};

struct ValidateGooglePlayPurchaseRequest {
  std::string CurrencyCode;
  uint32_t PurchasePrice = 0;  // in hundredths
  std::string ReceiptJson, Signature;
};

struct ValidateIOSReceiptRequest {
  std::string CurrencyCode;
  int PurchasePrice = 0;
  std::string ReceiptData;
};

// --- Requests

class PlayFabClientAPI {
 public:
  explicit PlayFabClientAPI(ServiceLink& link) : link_(link) {}

  void LoginWithCustomID(LoginWithCustomIDRequest request, OnAnswer<LoginResult> done);
  // Up to 25 characters. Fails with kNameNotAvailable when another player has the name.
  void UpdateUserTitleDisplayName(std::string displayName, OnAnswer<Accepted> done = {});
  void UpdateAvatarUrl(std::string imageUrl, OnAnswer<Accepted> done = {});
  // "ko", "ja", "en", "es", "zh-Hans", "zh-Hant".
  void SetProfileLanguage(std::string language, OnAnswer<Accepted> done = {});

  // No record when none of the keys is stored (or none that the asker may see).
  void GetUserData(GetUserDataRequest request, OnAnswer<OrderedMap<std::string, UserDataRecord>> done);
  void UpdateUserData(UpdateUserDataRequest request, OnAnswer<Accepted> done = {});

  // These three can be asked before the login. News come in the language of the player's profile.
  void GetTitleData(std::vector<std::string> keys, OnAnswer<OrderedMap<std::string, std::string>> done);
  void GetTitleNews(OnAnswer<std::vector<TitleNewsItem>> done);
  void GetTime(OnAnswer<DateTime> done);

  void GetLeaderboard(GetLeaderboardRequest request, OnAnswer<GetLeaderboardResult> done);
  // The player's own entry with its neighbours. Who has no value yet gets the board's last entries only.
  // `tries` as ServiceLink has them.
  void GetLeaderboardAroundPlayer(GetLeaderboardAroundPlayerRequest request,
                                  OnAnswer<GetLeaderboardResult> done, int tries = 1);
  // How a value joins the stored one is the board's affair: Arena adds, WorldBoss keeps the largest, all
  // others keep the last.
  void UpdatePlayerStatistics(std::vector<StatisticUpdate> statistics, OnAnswer<Accepted> done = {});

  void WritePlayerEvent(std::string eventName, const EventBody& body, OnAnswer<Accepted> done = {});
  // Pays one character of each player, who may ask again when the answer was lost.
  void RedeemCoupon(std::string catalogVersion, std::string couponCode, std::string characterId,
                    OnAnswer<std::vector<GrantedItem>> done);

  // The product ids that the store must offer.
  void GetCatalogItems(OnAnswer<std::vector<std::string>> done);
  // Both answer with the bought product's id. A receipt counts once.
  void ValidateGooglePlayPurchase(ValidateGooglePlayPurchaseRequest request, OnAnswer<std::string> done);
  void ValidateIOSReceipt(ValidateIOSReceiptRequest request, OnAnswer<std::string> done);

 private:
  ServiceLink& link_;
};

// Of the running game.
PlayFabClientAPI& PlayFab();

}  // namespace Tessera
