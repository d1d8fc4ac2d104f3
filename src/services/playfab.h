// The back end for accounts, player data, title data, news, leaderboards, events, coupons and receipts. Most
// requests need a signed-in player.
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
  std::string EntityId;
  bool NewlyCreated = false;
  std::optional<PlayerProfileModel> PlayerProfile;  // only if the request asked for it
};

// --- Data

enum class UserDataPermission { Private, Public };

struct UserDataRecord {
  std::string Value;
};

struct GetUserDataRequest {
  std::vector<std::string> Keys;
  std::string PlayFabId;  // another player, to read his public data; if empty, the player's own data
};

struct UpdateUserDataRequest {
  OrderedMap<std::string, std::string> Data;
  UserDataPermission Permission = UserDataPermission::Private;
  // Called with a stored value before it is replaced. If it returns false, the request changes nothing and
  // fails with kConflict. Usually runs on another thread. Nobody else can write between this check and the
  // update.
  std::function<bool(const std::string& stored)> MayReplace;
};

struct TitleNewsItem {
  std::string Title, Body;
};

// --- Leaderboards

struct PlayerLeaderboardEntry {
  std::optional<std::string> DisplayName;
  std::string PlayFabId;
  int Position = 0;  // rank, counted from 0
  std::optional<PlayerProfileModel> Profile;
  int StatValue = 0;
  RECORD_FIELDS(DisplayName, PlayFabId, Position, Profile, StatValue)
};

// Selects the details that PlayerLeaderboardEntry::Profile contains.
struct PlayerProfileViewConstraints {
  bool ShowAvatarUrl = false, ShowDisplayName = false, ShowTags = false;
};

struct GetLeaderboardRequest {
  std::string StatisticName;
  int StartPosition = 0;
  int MaxResultsCount = 10;    // up to 100
  std::optional<int> Version;  // the season; if empty, the current one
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
  std::string DisplayName;  // the coupon's reward: "key,amount/key,amount"
};

struct ValidateGooglePlayPurchaseRequest {
  std::string CurrencyCode;
  uint32_t PurchasePrice = 0;  // in hundredths of the currency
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
  // Sets the name, up to 25 characters. Fails with kNameNotAvailable if another player has it.
  void UpdateUserTitleDisplayName(std::string displayName, OnAnswer<Accepted> done = {});
  void UpdateAvatarUrl(std::string imageUrl, OnAnswer<Accepted> done = {});
  // `language` is "ko", "ja", "en", "es", "zh-Hans" or "zh-Hant".
  void SetProfileLanguage(std::string language, OnAnswer<Accepted> done = {});

  // Answers with the requested values that exist and that the player may read, or NoRecord if there are none.
  void GetUserData(GetUserDataRequest request, OnAnswer<OrderedMap<std::string, UserDataRecord>> done);
  void UpdateUserData(UpdateUserDataRequest request, OnAnswer<Accepted> done = {});

  // The next three requests work even before the login. News is in the language of the player's profile if
  // there is a translation.
  void GetTitleData(std::vector<std::string> keys, OnAnswer<OrderedMap<std::string, std::string>> done);
  void GetTitleNews(OnAnswer<std::vector<TitleNewsItem>> done);
  void GetTime(OnAnswer<DateTime> done);

  void GetLeaderboard(GetLeaderboardRequest request, OnAnswer<GetLeaderboardResult> done);
  // Answers with the player's entry and its neighbours or, if the player has no score, with the last entries
  // of the board. `tries`: see ServiceLink::Send.
  void GetLeaderboardAroundPlayer(GetLeaderboardAroundPlayerRequest request,
                                  OnAnswer<GetLeaderboardResult> done, int tries = 1);
  // Arena adds the new value to the stored one, WorldBoss keeps the larger one, and all other boards keep the
  // new one. On the Tier boards, 0 removes the player.
  void UpdatePlayerStatistics(std::vector<StatisticUpdate> statistics, OnAnswer<Accepted> done = {});

  void WritePlayerEvent(std::string eventName, const EventBody& body, OnAnswer<Accepted> done = {});
  // Gives the reward to only one character of each player. The same character may repeat the request, in case
  // the answer was lost.
  void RedeemCoupon(std::string catalogVersion, std::string couponCode, std::string characterId,
                    OnAnswer<std::vector<GrantedItem>> done);

  // Answers with the ids of the products that can be bought. Needs no signed-in player.
  void GetCatalogItems(OnAnswer<std::vector<std::string>> done);
  // Both requests answer with the bought product's id. A receipt is refused if its purchase is finished or
  // another player has used it.
  void ValidateGooglePlayPurchase(ValidateGooglePlayPurchaseRequest request, OnAnswer<std::string> done);
  void ValidateIOSReceipt(ValidateIOSReceiptRequest request, OnAnswer<std::string> done);

 private:
  ServiceLink& link_;
};

// The running game's client.
PlayFabClientAPI& PlayFab();

}  // namespace Tessera
