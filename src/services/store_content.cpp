#include "services/store_content.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <chrono>
#include <fstream>

#include "engine/files.h"
#include "engine/log.h"
#include "services/secure_text.h"

namespace Tessera {

namespace {

constexpr int64_t kStoreVersion = 5;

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
constexpr const char* kNewsTables = R"(
CREATE TABLE news_texts(news INTEGER REFERENCES news ON DELETE CASCADE, language TEXT, title TEXT, body TEXT,
  PRIMARY KEY(news, language));
)";

constexpr const char* kPurchaseTable = R"(
DROP TABLE IF EXISTS purchases;
CREATE TABLE purchases(token TEXT PRIMARY KEY, identity TEXT, product TEXT, payload TEXT, receipt TEXT,
  signature TEXT, is_waiting INTEGER, is_finished INTEGER DEFAULT 0, validated_by TEXT);
)";

constexpr const char* kServerInfo =
    R"({"ServerList":[)"
    R"({"ServerNo":1,"ServerName":"Larkspire","IsOpen":true,"IsNew":false,"LanguageList":["All"]},)"
    R"({"ServerNo":2,"ServerName":"Fernhollow","IsOpen":false,"IsNew":false,"LanguageList":["All"]},)"
    R"({"ServerNo":3,"ServerName":"Emberfall","IsOpen":true,"IsNew":true,"LanguageList":["All"]}],)"
    R"("AppVersion":0,"AppleReviewVersion":0,"Connection":true})";

// A news text. `language` is a code as in the players' profiles. Players without a profile language see the
// first text.
struct NewsText {
  const char *language, *title, *body;
};

constexpr NewsText kFirstNews[] = {
    {"en", "The gates of Larkspire are open",
     "The first travelers have set out, stage after stage. The road is open to you, too.\n\n"
     "Monsters guard every road, and their loot is yours. While you rest, your hero goes on collecting."},
    {"ko", "라크스파이어의 문이 열렸어요",
     "첫 여행자들이 벌써 스테이지를 하나씩 넘으며 길을 떠났어요. 이제 여러분 차례예요.\n\n"
     "길목마다 몬스터가 지키고 있지만, 떨어뜨리는 전리품은 모두 여러분 거예요. 쉬는 동안에도 영웅은 계속 "
     "모아요."},
    {"ja", "「ひばりの塔」の門が開きました",
     "最初の旅人たちは、もうステージを一つずつ進んでいます。次はあなたの番です。\n\n"
     "どの道にもモンスターがいますが、戦利品はすべて自分の物。休んでいる間も、勇者は集め続けます。"},
    {"zh-Hant", "《雲雀塔》的大門開了",
     "第一批旅人已經出發，一關接著一關。現在輪到你了。\n\n"
     "每條路上都有怪物把守，戰利品全歸你。你休息的時候，英雄也會繼續收集。"},
    {"zh-Hans", "《云雀塔》的大门开了",
     "第一批旅人已经出发，一关接着一关。现在轮到你了。\n\n"
     "每条路上都有怪物把守，战利品全归你。你休息的时候，英雄也会继续收集。"},
    {"es", "Larkspire abre sus puertas",
     "Los primeros viajeros ya están en camino, fase tras fase. Ahora te toca a ti.\n\n"
     "Los monstruos vigilan todos los caminos, y su botín es tuyo. Mientras descansas, tu héroe sigue "
     "recogiendo."}};

// Adds the news twice: with "[ios]" in the titles for players from the App Store, without it for all others.
void AddFirstNews(Database& store, DateTime now) {
  for (const std::string market : {"", "[ios]"}) {
    const NewsText& first = kFirstNews[0];
    store.Run("INSERT INTO news(title, body, time) VALUES(?, ?, ?)", market + first.title, first.body,
              now.Ticks());
    for (const NewsText& text : kFirstNews)
      store.Run("INSERT INTO news_texts SELECT max(number), ?, ?, ? FROM news", text.language,
                market + text.title, text.body);
  }
}

void AddFirstContent(Database& store) {
  for (const char* key : {"ServerInfo", "ServerInfo_Apple"})
    store.Run("INSERT INTO title_data VALUES(?, ?)", key, kServerInfo);

  const char* coupons[][3] = {
      {"LARKSPIRE", "Coupon_Welcome", "Item_Diamond,1000/Item_Gold,100000"},
      {"FIRSTFLIGHT", "Coupon_First_Flight", "Item_Diamond,500/Item_Enchant_Stone,300/Item_Skill_Stone,300"},
      {"MONDAYS", "Coupon_Mondays", "Item_Diamond,300"}};
  for (const auto& coupon : coupons)
    store.Run("INSERT INTO coupons VALUES(?, ?, ?)", coupon[0], coupon[1], coupon[2]);
}

// Locks a folder. A FolderLock in another process waits until this one is destroyed.
class FolderLock {
 public:
  explicit FolderLock(const std::filesystem::path& folder)
      : descriptor_(::open(folder.empty() ? "." : folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)) {
    ::flock(descriptor_, LOCK_EX);
  }
  ~FolderLock() { ::close(descriptor_); }
  FolderLock(const FolderLock&) = delete;

 private:
  int descriptor_;
};

bool IsEmpty(const std::filesystem::path& file) {
  std::error_code missing;
  const auto size = std::filesystem::file_size(file, missing);
  return missing || size == 0;
}

// Replaces the target in one step, so that other processes never see a half-written file.
bool CopyFile(const std::filesystem::path& from, const std::filesystem::path& to) {
  const std::filesystem::path draft = to.string() + ".new";
  std::error_code fault;
  std::filesystem::copy_file(from, draft, std::filesystem::copy_options::overwrite_existing, fault);
  if (!fault) std::filesystem::rename(draft, to, fault);
  return !fault;
}

void KeepDailyCopy(Database& store, const std::filesystem::path& copy) {
  std::error_code missing;
  const auto isDue = [&] {
    const auto written = std::filesystem::last_write_time(copy, missing);
    return missing || std::filesystem::file_time_type::clock::now() - written >= std::chrono::hours(24);
  };
  if (!isDue()) return;
  const FolderLock lock(copy.parent_path());
  if (!isDue()) return;  // another process has just made the copy
  const std::filesystem::path draft = copy.string() + ".new";
  std::filesystem::remove(draft, missing);
  try {
    store.Run("VACUUM INTO ?", draft.string());
    using std::filesystem::perms;
    std::filesystem::permissions(draft, perms::owner_read | perms::owner_write, missing);
    std::filesystem::rename(draft, copy, missing);
  } catch (const DatabaseFault& fault) {
    LogWarning("no copy of the services' store: " + std::string(fault.what()));
    std::filesystem::remove(draft, missing);
  }
}

int64_t VersionOf(Database& store) {
  auto version = store.Query("PRAGMA user_version");
  return version.Next() ? version.Whole(0) : 0;
}

// Returns whether a damaged file seems to be a store. Even in a damaged store, the first megabyte usually
// still defines the table title_data.
bool HasTraceOfStore(const std::filesystem::path& file) {
  std::string beginning(1 << 20, ' ');
  std::ifstream(file, std::ios::binary).read(beginning.data(), std::streamsize(beginning.size()));
  return beginning.find("CREATE TABLE title_data(") != beginning.npos;
}

// Returns whether the file can be used as the store, even if it has to be repaired first.
bool IsForStore(const std::filesystem::path& file) {
  if (IsEmpty(file)) return true;  // don't look inside: a game that is creating the store may lock it
  try {
    const auto look = Database::Look(file);
    auto tables = look->Query("SELECT count(*), sum(name = 'title_data') FROM sqlite_master");
    return !tables.Next() || tables.Whole(0) == 0 ||
           (tables.Whole(1) > 0 && VersionOf(*look) <= kStoreVersion);
  } catch (const LockedDatabase&) {
    return false;  // probably another program's file: the game locks its store only briefly
  } catch (const DatabaseFault&) {
    return HasTraceOfStore(file) || HasTraceOfStore(file.string() + ".previous");
  }
}

}  // namespace

std::string FaultOfStore(const std::filesystem::path& file) {
  std::error_code fault, ignored;
  const auto kind = std::filesystem::status(file, fault).type();
  const bool isFree = fault == std::errc::no_such_file_or_directory && file.has_filename() &&
                      !std::filesystem::is_symlink(file, ignored);
  if (isFree || (kind == std::filesystem::file_type::regular && IsForStore(file))) return "";
  return "\"" + file.string() + "\" is no store that these services can use. It stays as it is.";
}

std::unique_ptr<Database> OpenStore(const std::filesystem::path& file, DateTime now, double longestLock) {
  const std::filesystem::path previous = file.string() + ".previous";
  const auto open = [&] {
    auto store = std::make_unique<Database>(file, longestLock);
    store->Check();
    PrepareStore(*store, now);
    return store;
  };
  const auto openExisting = [&]() -> std::unique_ptr<Database> {
    if (IsEmpty(file)) return nullptr;
    try {
      return open();
    } catch (const DamagedDatabase& fault) {
      LogError("the services' store is damaged: " + std::string(fault.what()));
      return nullptr;
    }
  };
  if (auto store = openExisting()) {
    KeepDailyCopy(*store, previous);
    return store;
  }
  const FolderLock lock(file.parent_path());
  if (auto store = openExisting()) return store;  // another process has just repaired it
  for (const char* part : {"-wal", "-shm", ""}) RenameUnreadableFile(file.string() + part);
  if (CopyFile(previous, file))
    if (auto store = openExisting()) return store;
  RenameUnreadableFile(file);
  return open();
}

void BackUpDaily(Database& store, const std::filesystem::path& file) {
  KeepDailyCopy(store, file.string() + ".previous");
}

void PrepareStore(Database& store, DateTime now) {
  if (VersionOf(store) == kStoreVersion) return;
  Transaction transaction(store);
  const int64_t version = VersionOf(store);  // read again: another process may have updated the store
  if (version == kStoreVersion) return;
  if (version < 0 || version > kStoreVersion)
    throw DamagedDatabase("the store belongs to another version of the services");
  if (version == 0) {
    store.RunScript(kTables);
    AddFirstContent(store);
  }
  if (version < 2) {
    store.RunScript("DELETE FROM news");  // the news of version 1 was in English only
    store.RunScript(kNewsTables);
    AddFirstNews(store, now);
  }
  if (version < 3) store.RunScript("ALTER TABLE redeemed ADD COLUMN character TEXT");
  // An old table of purchases is replaced. It is empty, because nothing was sold before version 4.
  if (version < 4) store.RunScript(kPurchaseTable);
  // Removes an old welcome notice, which appeared at every start.
  if (version < 5)
    store.RunScript(
        "DELETE FROM documents WHERE collection = 'ServerNotice' AND fields LIKE '%Sharpen your sword%'");
  store.RunScript("PRAGMA user_version = 5");
  transaction.Commit();
}

void AddAccount(Database& store, const std::string& customId, const std::string& player) {
  store.Run("INSERT OR IGNORE INTO accounts(player, entity, custom_id) VALUES(?, ?, ?)", player,
            DerivedHex("entity/" + customId, 8), customId);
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
