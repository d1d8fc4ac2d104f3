#include "services/store_content.h"

#include "engine/json.h"

namespace Tessera {

namespace {

constexpr int kStoreVersion = 1;

constexpr const char* kTables = R"(
CREATE TABLE accounts(player TEXT PRIMARY KEY, entity TEXT, custom_id TEXT UNIQUE, display_name TEXT,
  avatar_url TEXT, language TEXT);
CREATE UNIQUE INDEX names ON accounts(display_name COLLATE NOCASE);
CREATE TABLE user_data(player TEXT NOT NULL REFERENCES accounts, key TEXT, value TEXT, is_public INTEGER,
  updated INTEGER, PRIMARY KEY(player, key));
CREATE TABLE title_data(key TEXT PRIMARY KEY, value TEXT);
CREATE TABLE news(number INTEGER PRIMARY KEY, title TEXT, body TEXT, time INTEGER);
CREATE TABLE statistics(board TEXT, version INTEGER, player TEXT NOT NULL REFERENCES accounts, value INTEGER,
  PRIMARY KEY(board, version, player)) WITHOUT ROWID;
CREATE INDEX ranking ON statistics(board, version, value DESC, player);
CREATE TABLE peopled(server INTEGER, board TEXT, version INTEGER, PRIMARY KEY(server, board, version));
CREATE TABLE people(player TEXT PRIMARY KEY REFERENCES accounts, server INTEGER, stage INTEGER);
CREATE TABLE events(number INTEGER PRIMARY KEY, player TEXT, name TEXT, body TEXT, time INTEGER);
CREATE TABLE coupons(code TEXT PRIMARY KEY, item_id TEXT, reward TEXT);
CREATE TABLE redeemed(code TEXT, player TEXT, PRIMARY KEY(code, player));
CREATE TABLE purchases(token TEXT PRIMARY KEY, identity TEXT, product TEXT, receipt TEXT, signature TEXT,
  is_finished INTEGER DEFAULT 0, is_validated INTEGER DEFAULT 0);

CREATE TABLE documents(revision INTEGER PRIMARY KEY AUTOINCREMENT, collection TEXT, id TEXT, fields TEXT,
  UNIQUE(collection, id));
CREATE TABLE identities(provider INTEGER, name TEXT, user TEXT, PRIMARY KEY(provider, name));
CREATE TABLE devices(device TEXT PRIMARY KEY, user TEXT);
CREATE TABLE tokens(token TEXT PRIMARY KEY, provider INTEGER, name TEXT, expires INTEGER);
CREATE TABLE messages(number INTEGER PRIMARY KEY AUTOINCREMENT, channel TEXT, sender TEXT, player TEXT,
  text TEXT);
CREATE INDEX channels ON messages(channel, number);
CREATE TABLE topics(device TEXT, topic TEXT, PRIMARY KEY(device, topic));
CREATE TABLE analytics(number INTEGER PRIMARY KEY, device TEXT, name TEXT, parameters TEXT, time INTEGER);
CREATE TABLE troubles(request TEXT PRIMARY KEY, delay REAL, kind INTEGER);
)";

constexpr const char* kServerInfo =
    R"({"ServerList":[)"
    R"({"ServerNo":1,"ServerName":"Larkspire","IsOpen":true,"IsNew":false,"LanguageList":["All"]},)"
    R"({"ServerNo":2,"ServerName":"Fernhollow","IsOpen":false,"IsNew":false,"LanguageList":["All"]},)"
    R"({"ServerNo":3,"ServerName":"Emberfall","IsOpen":true,"IsNew":true,"LanguageList":["All"]}],)"
    R"("AppVersion":0,"AppleReviewVersion":0,"Connection":true})";

constexpr const char* kNotice =
    R"({"NoticeList":[{"KR":"라크스파이어에 오신 것을 환영합니다! 칼을 갈고 가방을 비우세요. 모험이 기다립니다!",)"
    R"("US":"Welcome to Larkspire! Sharpen your sword and empty your bag: adventure awaits!"}],)"
    R"("IsLoop":false,"LoopWaitTime":180,"ShowTime":15})";

void AddFirstContent(Database& store, DateTime now) {
  for (const char* key : {"ServerInfo", "ServerInfo_Apple"})
    store.Run("INSERT INTO title_data VALUES(?, ?)", key, kServerInfo);

  const std::pair<const char*, const char*> news[] = {
      {"The gates of Larkspire are open",
       "The first travellers have set out, stage after stage. Choose a server, pick a name and join them.\n\n"
       "Monsters guard every road, and their loot is yours. While you rest, your hero goes on collecting."},
      {"[ios]Welcome", "The gates of Larkspire are open. Choose a server, pick a name and set out."}};
  for (const auto& [title, body] : news)
    store.Run("INSERT INTO news(title, body, time) VALUES(?, ?, ?)", title, body, now.Ticks());

  JsonWriter notice;
  notice.BeginObject();
  notice.Member("Json");
  notice.Text(kNotice);
  notice.EndObject();
  const std::string fields = notice.Take();
  for (const char* server : {"1", "2"})
    store.Run("INSERT INTO documents(collection, id, fields) VALUES('ServerNotice', ?, ?)", server, fields);

  const char* coupons[][3] = {
      {"LARKSPIRE", "Coupon_Welcome", "Item_Diamond,1000/Item_Gold,100000"},
      {"FIRSTFLIGHT", "Coupon_First_Flight", "Item_Diamond,500/Item_Enchant_Stone,300/Item_Skill_Stone,300"},
      {"MONDAYS", "Coupon_Mondays", "Item_Diamond,300"}};
  for (const auto& coupon : coupons)
    store.Run("INSERT INTO coupons VALUES(?, ?, ?)", coupon[0], coupon[1], coupon[2]);
}

int64_t VersionOf(Database& store) {
  auto version = store.Query("PRAGMA user_version");
  return version.Next() ? version.Whole(0) : 0;
}

}  // namespace

void PrepareStore(Database& store, DateTime now) {
  if (VersionOf(store) == kStoreVersion) return;
  Transaction transaction(store);
  const int64_t version = VersionOf(store);  // another game may have been faster
  if (version == kStoreVersion) return;
  if (version != 0) throw DatabaseFault("the store belongs to another version of the services");
  store.RunScript(kTables);
  AddFirstContent(store, now);
  store.RunScript("PRAGMA user_version = 1");
  transaction.Commit();
}

bool IsGameServer(Database& store, int serverNo) {
  return store
      .Query(
          "SELECT 1 FROM title_data, json_each(title_data.value, '$.ServerList') AS server "
          "WHERE title_data.key IN ('ServerInfo', 'ServerInfo_Apple') AND json_extract(server.value, "
          "'$.ServerNo') = ?",
          serverNo)
      .Next();
}

}  // namespace Tessera
