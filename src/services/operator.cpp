#include "services/operator.h"

#include <algorithm>

#include "core/encoding/compression.h"
#include "engine/json.h"
#include "services/firestore.h"
#include "services/secure_text.h"
#include "services/store_content.h"

namespace Tessera {

namespace {

constexpr int kDaysToClaim = 30;                                    // for mail to a whole server
constexpr const char* kLogins[] = {"UserLogin", "UserLoginApple"};  // the second one is for the App Store

void PutDocument(Database& store, const std::string& collection, const std::string& id,
                 const DocumentFields& fields) {
  store.Run("INSERT OR REPLACE INTO documents(collection, id, fields) VALUES(?, ?, ?)", collection, id,
            FieldsToJson(fields));
}

DocumentFields LoginIn(Database& store, const char* collection, const std::string& player) {
  auto row = store.Query("SELECT fields FROM documents WHERE collection = ? AND id = ?", collection, player);
  return row.Next() ? FieldsFromJson(row.Text(0)).value_or(DocumentFields()) : DocumentFields();
}

// Returns whether a game seems to be running. A game clears its key when it ends, but not if it crashes.
bool IsPlayed(const DocumentFields& login) {
  const FieldValue* key = login.Find("AuthKey");
  return key && *key != FieldValue(std::string());
}

// Ends the player's running game and returns whether there seemed to be one. A nickname ban that the game
// hasn't confirmed yet is kept for its next start.
bool EndGameOf(Database& store, const std::string& player) {
  bool wasPlayed = false;
  for (const char* collection : kLogins) {
    const DocumentFields login = LoginIn(store, collection, player);
    wasPlayed |= IsPlayed(login);
    if (const FieldValue* ban = login.Find("NicknameBan"))
      PutDocument(store, collection, player, {{"NicknameBan", *ban}});
    else
      store.Run("DELETE FROM documents WHERE collection = ? AND id = ?", collection, player);
  }
  return wasPlayed;
}

// A mail in the form that the game reads.
struct MailJson {
  int64_t No = 0;
  std::vector<std::string> Titles, Languages;
  std::string StartDateTime, EndDateTime, Origin = "Server";
  std::vector<std::string> ItemKeys;
  std::vector<int64_t> ItemAmounts;
  RECORD_FIELDS(No, Titles, Languages, StartDateTime, EndDateTime, Origin, ItemKeys, ItemAmounts)
};

// Adds a new run of the game to the backup's PlayedRunList. Otherwise a device whose progress is based on the
// backup would ignore the backup as outdated.
std::string AsNewRun(Database& store, const std::string& progress) {
  const std::optional<std::string> json = Compression::Decompress(progress);
  if (!json) return progress;
  auto row = store.Query(
      "SELECT json_insert(?1, '$.PlayedRunList[#]', json_object('RunKey', ?2, 'DeviceId', '', 'Version', "
      "json_extract(?1, '$.Version')))",
      *json, SecureHex(5));
  return row.Next() ? Compression::Compress(row.Text(0)) : progress;
}

// Adds the purchases that only the replaced progress contains. The game delivers them again: otherwise a
// player who continues on another device would lose what he has paid for since the backup. Ignores
// damaged progress, because a backup is often restored for that reason.
std::string WithPurchasesOf(Database& store, const std::string& replaced, const std::string& progress) {
  const std::optional<std::string> from = Compression::Decompress(replaced);
  const std::optional<std::string> to = Compression::Decompress(progress);
  if (!from || !to) return progress;
  auto row = store.Query(
      "WITH paid AS (SELECT value FROM json_each(?1, '$.PlayerInventoryUseData.PurchasePaidList')) "
      "SELECT json_set(?1, '$.PlayerInventoryUseData.PurchasePaidList', json_group_array(json(value))) FROM ("
      "SELECT value FROM paid UNION ALL SELECT json_set(value, '$.IsDelivered', json('false')) "
      "FROM json_each(iif(json_valid(?2), ?2, NULL), '$.PlayerInventoryUseData.PurchasePaidList') "
      "WHERE json_extract(value, '$.Token') NOT IN (SELECT json_extract(value, '$.Token') FROM paid))",
      *to, *from);
  return row.Next() ? Compression::Compress(row.Text(0)) : progress;
}

}  // namespace

ServiceOperator::ServiceOperator(const std::filesystem::path& store)
    : storage_(OpenStore(store, DateTime::DeviceNow())), store_(*storage_) {}

ServerInfoContainer ServiceOperator::GetServerInfo() {
  auto row = store_.Query("SELECT value FROM title_data WHERE key = 'ServerInfo'");
  ServerInfoContainer info;
  std::string error;
  if (row.Next() && !FromJson(row.Text(0), info, &error))
    throw DatabaseFault("the server list is damaged: " + error);
  return info;
}

void ServiceOperator::SetServerInfo(const ServerInfoContainer& info) {
  Transaction transaction(store_);
  for (const char* key : {"ServerInfo", "ServerInfo_Apple"})
    store_.Run("INSERT OR REPLACE INTO title_data VALUES(?, ?)", key, ToJson(info));
  transaction.Commit();
}

std::vector<NewsRow> ServiceOperator::GetNews() {
  std::vector<NewsRow> news;
  auto rows = store_.Query("SELECT number, title, body FROM news ORDER BY time DESC, number");
  while (rows.Next()) news.push_back({int(rows.Whole(0)), rows.Text(1), rows.Text(2)});
  return news;
}

int ServiceOperator::AddNews(const std::string& title, const std::string& body) {
  auto row = store_.Query("INSERT INTO news(title, body, time) VALUES(?, ?, ?) RETURNING number", title, body,
                          DateTime::DeviceNow().Ticks());
  row.Next();
  return int(row.Whole(0));
}

void ServiceOperator::TranslateNews(int number, const std::string& language, const std::string& title,
                                    const std::string& body) {
  store_.Run("INSERT OR REPLACE INTO news_texts VALUES(?, ?, ?, ?)", number, language, title, body);
}

bool ServiceOperator::RemoveNews(int number) {
  return store_.Run("DELETE FROM news WHERE number = ?", number) > 0;
}

void ServiceOperator::SetNotice(int serverNo, const ServerNoticeContainer& notice) {
  DocumentFields fields;
  fields["Json"] = ToJson(notice);
  PutDocument(store_, "ServerNotice", std::to_string(serverNo), fields);
}

void ServiceOperator::SendMail(int serverNo, const std::vector<MailTitle>& titles,
                               const std::vector<MailItem>& items) {
  const std::string server = std::to_string(serverNo);
  const DateTime now = DateTime::DeviceNow();
  Transaction transaction(store_);
  MailJson mail;
  {
    auto last = store_.Query(
        "SELECT json_extract(fields, '$.LastNo') FROM documents WHERE collection = 'PostBoxMeta' AND id = ?",
        "Info@" + server);
    mail.No = (last.Next() ? last.Whole(0) : 0) + 1;
  }
  for (const MailTitle& title : titles) {
    mail.Titles.push_back(title.Title);
    mail.Languages.push_back(title.Language);
  }
  mail.StartDateTime = now.ToDateTimeText();
  mail.EndDateTime = now.AddDays(kDaysToClaim).ToDateTimeText();
  for (const MailItem& item : items) {
    mail.ItemKeys.push_back(item.Key);
    mail.ItemAmounts.push_back(item.Amount);
  }

  DocumentFields post, meta;
  post["No"] = mail.No;
  post["Json"] = ToJson(mail);
  meta["LastNo"] = mail.No;
  PutDocument(store_, "PostBoxPost@" + server, std::to_string(mail.No), post);
  PutDocument(store_, "PostBoxMeta", "Info@" + server, meta);
  transaction.Commit();
}

void ServiceOperator::SendGift(int serverNo, const std::string& player, const std::string& title,
                               const std::vector<MailItem>& items) {
  DocumentFields gift;
  gift["Server"] = int64_t(serverNo);
  gift["User"] = player;
  gift["Get"] = false;
  gift["Title"] = title;
  for (size_t i = 0; i < items.size(); ++i)
    gift["Item" + std::to_string(i + 1)] = items[i].Key + "," + std::to_string(items[i].Amount);
  PutDocument(store_, "PostBoxPrivate", SecureHex(10), gift);
}

std::vector<CouponRow> ServiceOperator::GetCoupons() {
  std::vector<CouponRow> coupons;
  auto rows = store_.Query("SELECT code, item_id, reward FROM coupons ORDER BY code");
  while (rows.Next()) coupons.push_back({rows.Text(0), rows.Text(1), rows.Text(2)});
  return coupons;
}

void ServiceOperator::SetCoupon(const std::string& code, const std::string& kind, const std::string& reward) {
  Transaction transaction(store_);
  RemoveCoupon(code);
  store_.Run("INSERT INTO coupons VALUES(?, ?, ?)", code, kind, reward);
  transaction.Commit();
}

bool ServiceOperator::RemoveCoupon(const std::string& code) {
  return store_.Run("DELETE FROM coupons WHERE code = ? COLLATE NOCASE", code) > 0;
}

std::vector<AccountRow> ServiceOperator::GetAccounts() {
  std::vector<AccountRow> accounts;
  auto rows =
      store_.Query("SELECT player, display_name FROM accounts WHERE custom_id IS NOT NULL ORDER BY rowid");
  while (rows.Next()) accounts.push_back({rows.Text(0), rows.OptionalText(1)});
  return accounts;
}

std::optional<std::string> ServiceOperator::FindPlayer(const std::string& idOrName) {
  // The number for customer support is the id after four random characters.
  auto row = store_.Query(
      "SELECT player FROM accounts WHERE custom_id IS NOT NULL AND "
      "(player COLLATE NOCASE IN (?1, substr(?1, 5)) OR display_name = ?1 COLLATE NOCASE)",
      idOrName);
  return row.Next() ? std::optional(row.Text(0)) : std::nullopt;
}

bool ServiceOperator::SetLoginFlag(const std::string& player, const std::string& flag, bool value) {
  Transaction transaction(store_);
  bool isSet = false;
  for (const char* collection : kLogins) {
    DocumentFields login = LoginIn(store_, collection, player);
    if (flag != "NicknameBan" && !IsPlayed(login)) continue;
    login[flag] = value;
    PutDocument(store_, collection, player, login);
    isSet = true;
  }
  transaction.Commit();
  return isSet;
}

bool ServiceOperator::RemoveLogin(const std::string& player) {
  Transaction transaction(store_);
  const bool wasPlayed = EndGameOf(store_, player);
  transaction.Commit();
  return wasPlayed;
}

std::vector<BackupRow> ServiceOperator::GetBackups(const std::string& player) {
  std::vector<BackupRow> backups;
  auto rows = store_.Query(
      "SELECT CAST(substr(collection, 8) AS INTEGER), substr(id, length(?1) + 2), "
      "json_extract(fields, '$.BackupDate') AS date FROM documents "
      "WHERE collection LIKE 'Backup@%' AND substr(id, 1, length(?1) + 1) = ?1 || '@' ORDER BY date DESC",
      player);
  while (rows.Next()) backups.push_back({int(rows.Whole(0)), rows.Text(1), rows.Text(2)});
  return backups;
}

bool ServiceOperator::Restore(const std::string& player, int serverNo, const std::string& backup) {
  const std::string collection = "Backup@" + std::to_string(serverNo);
  const std::string key = "PlayerData@" + std::to_string(serverNo);
  const DateTime now = DateTime::DeviceNow();
  Transaction transaction(store_);
  std::string progress;
  {
    auto row = store_.Query(
        "SELECT json_extract(fields, '$.BackupPlayerDataJson') FROM documents WHERE collection = ? AND id = "
        "?",
        collection, player + "@" + backup);
    if (!row.Next()) return false;
    progress = AsNewRun(store_, row.Text(0));
  }
  {
    auto row = store_.Query("SELECT value FROM user_data WHERE player = ? AND key = ?", player, key);
    if (row.Next()) {
      DocumentFields replaced;
      replaced["BackupDate"] = now.ToDateTimeText();
      replaced["BackupPlayerDataJson"] = row.Text(0);
      PutDocument(store_, collection, player + "@replaced-" + std::to_string(now.Ticks()), replaced);
      progress = WithPurchasesOf(store_, row.Text(0), progress);
    }
  }
  store_.Run("INSERT OR REPLACE INTO user_data VALUES(?, ?, ?, ?, ?)", player, key, progress, false,
             now.Ticks());
  EndGameOf(store_, player);
  transaction.Commit();
  return true;
}

int ServiceOperator::DecidePurchases(bool isApproved) {
  return int(store_.Run(isApproved ? "UPDATE purchases SET is_waiting = 0 WHERE is_waiting"
                                   : "DELETE FROM purchases WHERE is_waiting"));
}

void ServiceOperator::SetTrouble(const std::string& request, SimulatedFault trouble, double delaySeconds) {
  store_.Run("INSERT OR REPLACE INTO troubles VALUES(?, ?, ?)", request, delaySeconds, int(trouble));
}

void ServiceOperator::ClearTroubles() {
  store_.Run("DELETE FROM troubles");
}

}  // namespace Tessera
