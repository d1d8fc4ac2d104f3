#include "services/playfab.h"

#include <algorithm>

#include "engine/json.h"
#include "engine/utf8.h"
#include "services/leaderboards.h"
#include "services/secure_text.h"
#include "services/service_link.h"
#include "services/store_content.h"

namespace Tessera {

namespace {

constexpr size_t kLongestKey = 100;
constexpr size_t kLongestValue = 1'000'000;
constexpr size_t kLongestAvatarUrl = 4000;
constexpr size_t kLongestName = 25;  // characters
constexpr size_t kLongestEvent = 32'000;
constexpr int kKeptEvents = 20'000;

void CheckSize(std::string_view what, size_t size, size_t limit) {
  if (size > limit)
    Refuse(ServiceErrors::kDataTooLarge, "DataLengthExceeded",
           std::string(what) + " is longer than " + std::to_string(limit) + ".");
}

LoginResult Login(ServiceSession& session, const LoginWithCustomIDRequest& request) {
  // Custom ids aren't secret, so knowing one isn't enough to sign in.
  if (request.CustomId.empty() || request.CustomId != session.userId)
    Refuse(ServiceErrors::kNotAuthenticated, "NotAuthenticated", "That user isn't signed in on this device.");

  LoginResult result;
  const auto findAccount = [&] {
    auto account = session.Store().Query(
        "SELECT player, entity, display_name, avatar_url FROM accounts WHERE custom_id = ?",
        request.CustomId);
    if (!account.Next()) return false;
    result.PlayFabId = account.Text(0);
    result.EntityId = account.Text(1);
    if (request.GetPlayerProfile)
      result.PlayerProfile =
          PlayerProfileModel{account.OptionalText(3), account.OptionalText(2), result.PlayFabId};
    return true;
  };
  if (!findAccount()) {
    if (!request.CreateAccount)
      Refuse(ServiceErrors::kAccountNotFound, "AccountNotFound", "There is no account for that id.");
    AddAccount(session.Store(), request.CustomId, DerivedHex("player/" + request.CustomId, 8));
    findAccount();
    result.NewlyCreated = true;
  }
  session.playerId = result.PlayFabId;
  return result;
}

std::string BodyToJson(const EventBody& body) {
  JsonWriter out;
  out.BeginObject();
  for (const auto& [key, value] : body) {
    out.Member(key);
    std::visit([&out](const auto& single) { WriteJson(out, single); }, value);
  }
  out.EndObject();
  return out.Take();
}

// Returns the bought product. Records the player, so that nobody else can use the receipt. The same player
// may repeat the request until the purchase is finished, in case the answer was lost.
std::string ValidatePurchase(ServiceSession& session, Database::Rows purchase) {
  const std::string& player = session.Player();
  if (!purchase.Next())
    Refuse(ServiceErrors::kInvalidReceipt, "InvalidReceipt", "The store doesn't know that receipt.");
  const std::string validatedBy = purchase.Text(3);
  if (purchase.Whole(2) || (!validatedBy.empty() && validatedBy != player))
    Refuse(ServiceErrors::kReceiptAlreadyUsed, "ReceiptAlreadyUsed", "That receipt has been used before.");
  session.Store().Run("UPDATE purchases SET validated_by = ? WHERE token = ?", player, purchase.Text(0));
  return purchase.Text(1);
}

}  // namespace

void PlayFabClientAPI::LoginWithCustomID(LoginWithCustomIDRequest request, OnAnswer<LoginResult> done) {
  link_.Send<LoginResult>("LoginWithCustomID", std::move(done),
                          [request = std::move(request)](auto& session) { return Login(session, request); });
}

void PlayFabClientAPI::UpdateUserTitleDisplayName(std::string displayName, OnAnswer<Accepted> done) {
  link_.Send<Accepted>(
      "UpdateUserTitleDisplayName", std::move(done), [name = std::move(displayName)](auto& session) {
        const std::string& player = session.Player();
        if (name.empty() ||
            std::any_of(name.begin(), name.end(), [](char sign) { return uint8_t(sign) < ' '; }))
          Refuse(ServiceErrors::kInvalidRequest, "InvalidParams", "That is no name.");
        CheckSize("The name", ToLetters(name).size(), kLongestName);
        if (session.Store()
                .Query("SELECT 1 FROM accounts WHERE display_name = ? COLLATE NOCASE AND player <> ?", name,
                       player)
                .Next())
          Refuse(ServiceErrors::kNameNotAvailable, "NameNotAvailable", "Another player has that name.");
        session.Store().Run("UPDATE accounts SET display_name = ? WHERE player = ?", name, player);
        return Accepted();
      });
}

void PlayFabClientAPI::UpdateAvatarUrl(std::string imageUrl, OnAnswer<Accepted> done) {
  link_.Send<Accepted>("UpdateAvatarUrl", std::move(done), [url = std::move(imageUrl)](auto& session) {
    const std::string& player = session.Player();
    CheckSize("The avatar", url.size(), kLongestAvatarUrl);
    session.Store().Run("UPDATE accounts SET avatar_url = ? WHERE player = ?", url, player);
    return Accepted();
  });
}

void PlayFabClientAPI::SetProfileLanguage(std::string language, OnAnswer<Accepted> done) {
  link_.Send<Accepted>(
      "SetProfileLanguage", std::move(done), [language = std::move(language)](auto& session) {
        const std::string& player = session.Player();
        const std::string_view known[] = {"ko", "ja", "en", "es", "zh-Hans", "zh-Hant"};
        if (std::find(std::begin(known), std::end(known), language) == std::end(known))
          Refuse(ServiceErrors::kInvalidRequest, "InvalidParams", "That language isn't known.");
        session.Store().Run("UPDATE accounts SET language = ? WHERE player = ?", language, player);
        return Accepted();
      });
}

void PlayFabClientAPI::GetUserData(GetUserDataRequest request,
                                   OnAnswer<OrderedMap<std::string, UserDataRecord>> done) {
  using Data = OrderedMap<std::string, UserDataRecord>;
  link_.Send<Data>("GetUserData", std::move(done), [request = std::move(request)](auto& session) {
    const std::string& asker = session.Player();
    const std::string& owner = request.PlayFabId.empty() ? asker : request.PlayFabId;
    Data data;
    for (const std::string& key : request.Keys) {
      auto record = session.Store().Query(
          "SELECT value FROM user_data WHERE player = ? AND key = ? AND (is_public OR ?)", owner, key,
          owner == asker);
      if (record.Next()) data[key] = {record.Text(0)};
    }
    if (data.empty()) RefuseWithNoRecord();
    return data;
  });
}

void PlayFabClientAPI::UpdateUserData(UpdateUserDataRequest request, OnAnswer<Accepted> done) {
  link_.Send<Accepted>("UpdateUserData", std::move(done), [request = std::move(request)](auto& session) {
    const std::string& player = session.Player();
    for (const auto& [key, value] : request.Data) {
      CheckSize("The key", key.size(), kLongestKey);
      CheckSize(key, value.size(), kLongestValue);
      if (request.MayReplace) {
        auto record =
            session.Store().Query("SELECT value FROM user_data WHERE player = ? AND key = ?", player, key);
        if (record.Next() && !request.MayReplace(record.Text(0)))
          Refuse(ServiceErrors::kConflict, "Conflict", "Another device has gone on from there.");
      }
      session.Store().Run("INSERT OR REPLACE INTO user_data VALUES(?, ?, ?, ?, ?)", player, key, value,
                          request.Permission == UserDataPermission::Public, session.now.Ticks());
    }
    return Accepted();
  });
}

void PlayFabClientAPI::GetTitleData(std::vector<std::string> keys,
                                    OnAnswer<OrderedMap<std::string, std::string>> done) {
  using Data = OrderedMap<std::string, std::string>;
  link_.Send<Data>("GetTitleData", std::move(done), [keys = std::move(keys)](auto& session) {
    Data data;
    for (const std::string& key : keys) {
      auto value = session.Store().Query("SELECT value FROM title_data WHERE key = ?", key);
      if (value.Next()) data[key] = value.Text(0);
    }
    if (data.empty()) RefuseWithNoRecord();
    return data;
  });
}

void PlayFabClientAPI::GetTitleNews(OnAnswer<std::vector<TitleNewsItem>> done) {
  link_.Send<std::vector<TitleNewsItem>>("GetTitleNews", std::move(done), [](auto& session) {
    std::vector<TitleNewsItem> news;
    auto rows = session.Store().Query(
        "SELECT coalesce(text.title, news.title), coalesce(text.body, news.body) FROM news "
        "LEFT JOIN news_texts AS text ON text.news = number AND text.language = "
        "(SELECT language FROM accounts WHERE player = ?) ORDER BY time DESC, number",
        session.playerId);
    while (rows.Next()) news.push_back({rows.Text(0), rows.Text(1)});
    return news;
  });
}

void PlayFabClientAPI::GetTime(OnAnswer<DateTime> done) {
  link_.Send<DateTime>("GetTime", std::move(done), [](auto& session) { return session.now; });
}

void PlayFabClientAPI::GetLeaderboard(GetLeaderboardRequest request, OnAnswer<GetLeaderboardResult> done) {
  link_.Send<GetLeaderboardResult>(
      "GetLeaderboard", std::move(done),
      [request = std::move(request)](auto& session) { return ReadLeaderboard(session, request); });
}

void PlayFabClientAPI::GetLeaderboardAroundPlayer(GetLeaderboardAroundPlayerRequest request,
                                                  OnAnswer<GetLeaderboardResult> done, int tries) {
  link_.Send<GetLeaderboardResult>(
      "GetLeaderboardAroundPlayer", std::move(done),
      [request = std::move(request)](auto& session) { return ReadLeaderboardAroundPlayer(session, request); },
      tries);
}

void PlayFabClientAPI::UpdatePlayerStatistics(std::vector<StatisticUpdate> statistics,
                                              OnAnswer<Accepted> done) {
  link_.Send<Accepted>("UpdatePlayerStatistics", std::move(done),
                       [statistics = std::move(statistics)](auto& session) {
                         for (const StatisticUpdate& update : statistics) WriteStatistic(session, update);
                         return Accepted();
                       });
}

void PlayFabClientAPI::WritePlayerEvent(std::string eventName, const EventBody& body,
                                        OnAnswer<Accepted> done) {
  // Converts the body now: when the request is processed, `body` may no longer exist.
  link_.Send<Accepted>(
      "WritePlayerEvent", std::move(done),
      [name = std::move(eventName), body = BodyToJson(body)](auto& session) {
        const std::string& player = session.Player();
        CheckSize("The event", name.size() + body.size(), kLongestEvent);
        session.Store().Run("INSERT INTO events(player, name, body, time) VALUES(?, ?, ?, ?)", player, name,
                            body, session.now.Ticks());
        session.Store().Run("DELETE FROM events WHERE number <= (SELECT max(number) FROM events) - ?",
                            kKeptEvents);
        return Accepted();
      });
}

void PlayFabClientAPI::RedeemCoupon(std::string catalogVersion, std::string couponCode,
                                    std::string characterId, OnAnswer<std::vector<GrantedItem>> done) {
  link_.Send<std::vector<GrantedItem>>(
      "RedeemCoupon", std::move(done),
      [catalog = std::move(catalogVersion), code = std::move(couponCode),
       character = std::move(characterId)](auto& session) {
        const std::string& player = session.Player();
        auto coupon = session.Store().Query(
            "SELECT item_id, reward, code FROM coupons WHERE code = ? COLLATE NOCASE", code);
        if (catalog != "Default" || !coupon.Next())
          Refuse(ServiceErrors::kCouponCodeNotFound, "CouponCodeNotFound", "There is no such coupon.");
        if (!session.Store().Run("INSERT INTO redeemed VALUES(?, ?, ?) ON CONFLICT(code, player) "
                                 "DO UPDATE SET code = code WHERE character = excluded.character",
                                 coupon.Text(2), player, character))
          Refuse(ServiceErrors::kCouponAlreadyRedeemed, "CouponAlreadyRedeemed",
                 "That coupon has been used.");
        return std::vector<GrantedItem>{{coupon.Text(0), coupon.Text(1)}};
      });
}

void PlayFabClientAPI::GetCatalogItems(OnAnswer<std::vector<std::string>> done) {
  link_.Send<std::vector<std::string>>("GetCatalogItems", std::move(done), [](auto& session) {
    std::vector<std::string> ids;
    for (const StoreProduct& product : session.Products()) ids.push_back(product.Id);
    return ids;
  });
}

void PlayFabClientAPI::ValidateGooglePlayPurchase(ValidateGooglePlayPurchaseRequest request,
                                                  OnAnswer<std::string> done) {
  link_.Send<std::string>(
      "ValidateGooglePlayPurchase", std::move(done), [request = std::move(request)](auto& session) {
        return ValidatePurchase(
            session, session.Store().Query("SELECT token, product, is_finished, validated_by FROM purchases "
                                           "WHERE receipt = ? AND signature = ? AND NOT is_waiting",
                                           request.ReceiptJson, request.Signature));
      });
}

void PlayFabClientAPI::ValidateIOSReceipt(ValidateIOSReceiptRequest request, OnAnswer<std::string> done) {
  link_.Send<std::string>(
      "ValidateIOSReceipt", std::move(done), [request = std::move(request)](auto& session) {
        return ValidatePurchase(
            session, session.Store().Query("SELECT token, product, is_finished, validated_by FROM purchases "
                                           "WHERE signature = ? AND NOT is_waiting",
                                           request.ReceiptData));
      });
}

}  // namespace Tessera
