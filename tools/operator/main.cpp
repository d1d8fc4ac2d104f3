// larkspire_operator: manages the online services on this machine. Its help lists the commands.

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <limits>
#include <sstream>
#include <stdexcept>

#include "engine/resources.h"
#include "items/item_table.h"
#include "services/online_services.h"
#include "services/operator.h"
#include "services/store_content.h"

using namespace Tessera;

namespace {

using Words = std::vector<std::string>;

struct Misuse : std::runtime_error {
  using std::runtime_error::runtime_error;
};

struct Language {
  std::string code;
  const char* nameInMails;
};
const Language kLanguages[] = {{"ko", "Korean"},  {"ja", "Japanese"},     {"en", "English"},
                               {"es", "Spanish"}, {"zh-Hans", "Chinese"}, {"zh-Hant", "ChineseTraditional"}};

constexpr const char* kAppleTag = "[ios]";  // in the title of news for the App Store

template <class Number>
Number ToNumber(const std::string& word, const char* what) {
  Number number{};
  const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), number);
  if (error != std::errc() || end != word.data() + word.size() ||
      !(number >= 0 && number <= std::numeric_limits<Number>::max()))
    throw Misuse("\"" + word + "\" isn't a valid " + what + ".");
  return number;
}

bool ToSwitch(const std::string& word, const char* on, const char* off) {
  if (word != on && word != off)
    throw Misuse("\"" + word + "\" should be \"" + on + "\" or \"" + off + "\".");
  return word == on;
}

std::string PlayerOf(ServiceOperator& services, const std::string& idOrName) {
  const auto player = services.FindPlayer(idOrName);
  if (!player)
    throw Misuse("There is no player \"" + idOrName + "\". The accounts command lists all players.");
  return *player;
}

ServerRowData& ServerOf(ServerInfoContainer& info, const std::string& number) {
  const int wanted = ToNumber<int>(number, "server number");
  for (ServerRowData& server : info.ServerList)
    if (server.ServerNo == wanted) return server;
  throw Misuse("There is no server " + number + ". The servers command lists them.");
}

void ShowServers(ServiceOperator& services, const Words&) {
  const ServerInfoContainer info = services.GetServerInfo();
  for (const ServerRowData& server : info.ServerList)
    std::printf("%4d  %-20s %s%s\n", server.ServerNo, server.ServerName.c_str(),
                server.IsOpen ? "open" : "closed", server.IsNew ? ", new" : "");
  std::printf("The game is %s. Minimum version: %g\n", info.Connection ? "open" : "closed to everyone",
              double(info.AppVersion));
}

void AddServer(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  const int number = ToNumber<int>(words[0], "server number");
  if (number == 0) throw Misuse("Server numbers begin with 1.");
  for (const ServerRowData& server : info.ServerList)
    if (server.ServerNo == number) throw Misuse("Server " + words[0] + " already exists.");
  info.ServerList.push_back({number, words[1], true, true, {"All"}});
  services.SetServerInfo(info);
}

void SetServerOpen(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  ServerOf(info, words[0]).IsOpen = ToSwitch(words[1], "open", "closed");
  services.SetServerInfo(info);
}

void SetServerNew(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  ServerOf(info, words[0]).IsNew = ToSwitch(words[1], "yes", "no");
  services.SetServerInfo(info);
}

void RenameServer(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  ServerOf(info, words[0]).ServerName = words[1];
  services.SetServerInfo(info);
}

void RemoveServer(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  const int number = ServerOf(info, words[0]).ServerNo;
  std::erase_if(info.ServerList, [number](const ServerRowData& server) { return server.ServerNo == number; });
  services.SetServerInfo(info);
}

void SetConnection(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  info.Connection = ToSwitch(words[0], "open", "closed");
  services.SetServerInfo(info);
}

void SetVersion(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  info.AppVersion = ToNumber<float>(words[0], "version");
  services.SetServerInfo(info);
}

void ShowNews(ServiceOperator& services, const Words&) {
  for (const NewsRow& news : services.GetNews())
    std::printf("%4d  %s\n%s\n\n", news.Number, news.Title.c_str(), news.Body.c_str());
}

void AddNews(ServiceOperator& services, const Words& words) {
  services.AddNews(words[0], words[1]);
}

void TranslateNews(ServiceOperator& services, const Words& words) {
  const int number = ToNumber<int>(words[0], "news number");
  if (std::ranges::find(kLanguages, words[1], &Language::code) == std::end(kLanguages))
    throw Misuse("\"" + words[1] + "\" isn't a supported language. The help command lists the languages.");
  const std::vector<NewsRow> news = services.GetNews();
  const auto item = std::ranges::find(news, number, &NewsRow::Number);
  if (item == news.end())
    throw Misuse("There is no news item " + words[0] + ". The news command lists them.");
  // Each translation needs the tag, because only its own title says for which store it is.
  const bool lacksTag =
      item->Title.find(kAppleTag) != std::string::npos && words[2].find(kAppleTag) == std::string::npos;
  services.TranslateNews(number, words[1], (lacksTag ? kAppleTag : "") + words[2], words[3]);
}

void RemoveNews(ServiceOperator& services, const Words& words) {
  if (!services.RemoveNews(ToNumber<int>(words[0], "news number")))
    throw Misuse("There is no news item " + words[0] + ". The news command lists them.");
}

void SetNotice(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  ServerNoticeContainer notice;
  notice.NoticeList = {{words[1], words[2]}};
  notice.IsLoop = words.size() > 3;
  if (notice.IsLoop) notice.LoopWaitTime = ToNumber<float>(words[3], "number of seconds");
  services.SetNotice(ServerOf(info, words[0]).ServerNo, notice);
}

void ClearNotice(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  services.SetNotice(ServerOf(info, words[0]).ServerNo, {});
}

int64_t ToAmount(const std::string& word) {
  const int64_t amount = ToNumber<int64_t>(word, "amount");
  if (amount == 0) throw Misuse("The amount must be at least 1.");
  return amount;
}

// Returns false for fairies and other types of items that a claimed mail can't add to the inventory. They
// would be lost.
bool CanBeSent(const ItemInfo& item) {
  using enum ItemTypeEnum;
  constexpr ItemTypeEnum kNever[] = {None, Calculate, Collection, PartnerSkill, PetFairy};
  return std::ranges::find(kNever, item.Item_Type) == std::end(kNever);
}

// Reads pairs of an item and its amount.
std::vector<MailItem> ToItems(const Words& words, size_t first) {
  if ((words.size() - first) % 2 != 0) throw Misuse("Each item needs an amount.");
  ItemSTO table;
  if (!Resources(LARKSPIRE_CONTENT).Read("STO/ItemSTO.json", table))
    throw Misuse("The game's tables haven't been built yet. ./play builds them.");
  std::vector<MailItem> items;
  for (size_t i = first; i < words.size(); i += 2) {
    const ItemInfo* item = table.Dic.Find(words[i]);
    if (!item) throw Misuse("There is no item " + words[i] + ".");
    if (!CanBeSent(*item)) throw Misuse(words[i] + " can't be sent.");
    items.push_back({words[i], ToAmount(words[i + 1])});
  }
  return items;
}

// Reads one title for all players, or titles by language: "en:Sorry|ko:미안해요".
std::vector<MailTitle> ToTitles(const std::string& word) {
  std::vector<MailTitle> titles;
  std::istringstream parts(word);
  for (std::string part; std::getline(parts, part, '|');)
    for (const auto& [code, name] : kLanguages)
      if (part.starts_with(code + ':')) titles.push_back({name, part.substr(code.size() + 1)});
  return titles.empty() ? std::vector<MailTitle>{{"English", word}} : titles;
}

void SendMail(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  services.SendMail(ServerOf(info, words[0]).ServerNo, ToTitles(words[1]), ToItems(words, 2));
}

void SendGift(ServiceOperator& services, const Words& words) {
  ServerInfoContainer info = services.GetServerInfo();
  services.SendGift(ServerOf(info, words[0]).ServerNo, PlayerOf(services, words[1]), words[2],
                    ToItems(words, 3));
}

void ShowCoupons(ServiceOperator& services, const Words&) {
  for (const CouponRow& coupon : services.GetCoupons())
    std::printf("%-16s %-24s %s\n", coupon.Code.c_str(), coupon.Kind.c_str(), coupon.Reward.c_str());
}

void SetCoupon(ServiceOperator& services, const Words& words) {
  std::string reward;
  for (const MailItem& item : ToItems(words, 2))
    reward += (reward.empty() ? "" : "/") + item.Key + "," + std::to_string(item.Amount);
  services.SetCoupon(words[0], words[1], reward);
}

void RemoveCoupon(ServiceOperator& services, const Words& words) {
  if (!services.RemoveCoupon(words[0]))
    throw Misuse("There is no coupon " + words[0] + ". The coupons command lists them.");
}

void ShowAccounts(ServiceOperator& services, const Words&) {
  const std::vector<AccountRow> accounts = services.GetAccounts();
  for (const AccountRow& account : accounts)
    std::printf("%s  %s\n", account.Player.c_str(), account.Name.value_or("(no name yet)").c_str());
  if (accounts.empty()) std::puts("Nobody has signed in yet.");
}

void ForceSave(ServiceOperator& services, const Words& words) {
  if (!services.SetLoginFlag(PlayerOf(services, words[0]), "ForceSave", true))
    throw Misuse(words[0] + " isn't playing, so there is nothing to save.");
}

void BanNickname(ServiceOperator& services, const Words& words) {
  services.SetLoginFlag(PlayerOf(services, words[0]), "NicknameBan", ToSwitch(words[1], "on", "off"));
}

void EndGame(ServiceOperator& services, const Words& words) {
  if (!services.RemoveLogin(PlayerOf(services, words[0]))) throw Misuse(words[0] + " isn't playing.");
}

void ShowBackups(ServiceOperator& services, const Words& words) {
  const std::vector<BackupRow> backups = services.GetBackups(PlayerOf(services, words[0]));
  for (const BackupRow& backup : backups)
    std::printf("server %d  %-28s %s\n", backup.ServerNo, backup.Name.c_str(), backup.Date.c_str());
  if (backups.empty()) std::puts("There are no backups yet. The first one is made after an hour of play.");
}

void Restore(ServiceOperator& services, const Words& words) {
  if (!services.Restore(PlayerOf(services, words[0]), ToNumber<int>(words[1], "server number"), words[2]))
    throw Misuse("There is no such backup. The backups command lists them.");
}

std::string RequestOf(const std::string& word) {
  return word == "all" ? "*" : word;
}

void SlowDown(ServiceOperator& services, const Words& words) {
  services.SetTrouble(RequestOf(words[0]), SimulatedFault::None,
                      ToNumber<double>(words[1], "number of seconds"));
}

void SetFailing(ServiceOperator& services, const Words& words) {
  services.SetTrouble(RequestOf(words[0]), SimulatedFault::Fail);
}

void SetCancelled(ServiceOperator& services, const Words& words) {
  services.SetTrouble(RequestOf(words[0]), SimulatedFault::Cancel);
}

void SetLosing(ServiceOperator& services, const Words& words) {
  services.SetTrouble(RequestOf(words[0]), SimulatedFault::Lose);
}

void LetStoreAsk(ServiceOperator& services, const Words& words) {
  const SimulatedFault trouble =
      ToSwitch(words[0], "login", "update") ? SimulatedFault::Login : SimulatedFault::Update;
  for (const char* request : {"StoreProducts", "StorePurchase", "StoreUnfinished", "StoreFinish"})
    services.SetTrouble(request, trouble);
}

void DeferPurchases(ServiceOperator& services, const Words&) {
  services.SetTrouble("StorePurchase", SimulatedFault::Defer);
}

void DecidePurchases(ServiceOperator& services, const Words& words) {
  std::printf("Purchases %s: %d\n", words[0].c_str(),
              services.DecidePurchases(ToSwitch(words[0], "approved", "refused")));
}

void Recover(ServiceOperator& services, const Words&) {
  services.ClearTroubles();
}

struct Command {
  const char* name;
  const char* arguments;
  size_t least, most;
  const char* help;
  void (*run)(ServiceOperator&, const Words&);
};

constexpr Command kCommands[] = {
    {"servers", "", 0, 0, "list the game servers; show whether the game is open, and its minimum version",
     ShowServers},
    {"add-server", "NUMBER NAME", 2, 2, "add a game server, which is open and marked as new", AddServer},
    {"set-server", "NUMBER open|closed", 2, 2, "open or close a game server", SetServerOpen},
    {"mark-new", "NUMBER yes|no", 2, 2, "mark a server as new, or remove the mark", SetServerNew},
    {"rename-server", "NUMBER NAME", 2, 2,
     "change a server's name; if SettingSTO has a name for it, players see that one", RenameServer},
    {"remove-server", "NUMBER", 1, 1, "remove a server from the list; its players' data stays stored",
     RemoveServer},
    {"connection", "open|closed", 1, 1, "open or close the game for new starts; running games continue",
     SetConnection},
    {"version", "NUMBER", 1, 1, "set the oldest version of the game that may start", SetVersion},
    {"news", "", 0, 0, "list the news", ShowNews},
    {"add-news", "TITLE TEXT", 2, 2,
     "publish news; with \"[ios]\" in the title, only for games from the App Store", AddNews},
    {"translate-news", "NUMBER ko|ja|en|es|zh-Hans|zh-Hant TITLE TEXT", 4, 4,
     "add a translation of a news item, or replace it", TranslateNews},
    {"remove-news", "NUMBER", 1, 1, "remove a news item", RemoveNews},
    {"notice", "SERVER KOREAN ENGLISH [SECONDS]", 3, 4,
     "show a scrolling notice in games in Korean and English, now and at each start; repeat it after SECONDS",
     SetNotice},
    {"clear-notice", "SERVER", 1, 1, "remove the notice", ClearNotice},
    {"mail", "SERVER TITLE ITEM AMOUNT ...", 4, 40,
     "send items to all players of a server; the title can be \"en:TITLE|ko:TITLE\"", SendMail},
    {"gift", "SERVER PLAYER TITLE ITEM AMOUNT ...", 5, 41,
     "send items to one player, who receives them at the next start", SendGift},
    {"coupons", "", 0, 0, "list the coupon codes", ShowCoupons},
    {"set-coupon", "CODE KIND ITEM AMOUNT ...", 4, 40,
     "add or replace a code; on each server, a player can redeem only one code of each KIND", SetCoupon},
    {"remove-coupon", "CODE", 1, 1, "remove a code", RemoveCoupon},
    {"accounts", "", 0, 0, "list the players of this machine", ShowAccounts},
    {"force-save", "PLAYER", 1, 1, "make the player's game save to the services now", ForceSave},
    {"ban-name", "PLAYER on|off", 2, 2, "keep the player from changing the nickname, or allow it again",
     BanNickname},
    {"end-game", "PLAYER", 1, 1, "end the player's game", EndGame},
    {"backups", "PLAYER", 1, 1, "list the backups of the player's progress", ShowBackups},
    {"restore", "PLAYER SERVER BACKUP", 3, 3,
     "restore a backup; this ends the player's game, and the next start offers the backup", Restore},
    {"slow", "REQUEST|all SECONDS", 2, 2,
     "delay answers; requests fail after 15 seconds, or after 8 if the player is waiting for them", SlowDown},
    {"fail", "REQUEST|all", 1, 1, "refuse requests without carrying them out", SetFailing},
    {"cancel", "REQUEST|all", 1, 1, "answer as if the player had cancelled", SetCancelled},
    {"lose", "REQUEST|all", 1, 1, "carry out requests, but lose the answers", SetLosing},
    {"store-asks", "login|update", 1, 1,
     "let the app store refuse all requests, as if the player had to sign in there or update it",
     LetStoreAsk},
    {"defer", "", 0, 0, "let new purchases wait for an approval", DeferPurchases},
    {"purchases", "approved|refused", 1, 1, "approve or refuse all waiting purchases", DecidePurchases},
    {"recover", "", 0, 0, "end all simulated delays and failures", Recover},
};

void ShowHelp(std::FILE* out) {
  std::fputs("Usage: larkspire_operator [--store FILE] COMMAND ...\n\n", out);
  for (const Command& command : kCommands)
    std::fprintf(out, "  %-14s %-32s %s\n", command.name, command.arguments, command.help);
  std::fputs(
      "\nSERVER is a server's number, PLAYER an id, a name or the number that \"Contact us\" shows in the\n"
      "game. REQUEST is a request's name, such as GetTime, UpdateUserData, FirestoreWrite, StorePurchase,\n"
      "StoreFinish or AdShow.\n",
      out);
}

int Run(Words words) {
  std::filesystem::path store = OnlineServices::DefaultStore();
  if (words.size() > 1 && words[0] == "--store") {
    store = words[1];
    // Don't create a new store: it would accept any command, but no game would use it.
    if (!std::filesystem::exists(store)) throw Misuse("There is no store \"" + words[1] + "\".");
    words.erase(words.begin(), words.begin() + 2);
  }
  if (words.empty() || words[0] == "help" || words[0] == "--help") {
    ShowHelp(stdout);
    return 0;
  }
  for (const Command& command : kCommands) {
    if (words[0] != command.name) continue;
    words.erase(words.begin());
    if (words.size() < command.least || words.size() > command.most)
      throw Misuse("Usage: " + std::string(command.name) + " " + command.arguments);
    for (const std::string& word : words)
      if (word.find_first_not_of(" \t\n") == std::string::npos) throw Misuse("Arguments can't be empty.");
    if (const std::string fault = FaultOfStore(store); !fault.empty()) throw Misuse(fault);
    ServiceOperator services(store);
    command.run(services, words);
    return 0;
  }
  throw Misuse("There is no command \"" + words[0] + "\". The help command lists them.");
}

}  // namespace

int main(int count, char** arguments) {
  try {
    return Run(Words(arguments + 1, arguments + count));
  } catch (const std::exception& fault) {
    std::fprintf(stderr, "%s\n", fault.what());
    return 1;
  }
}
