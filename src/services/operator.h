// The operator's side of the online services: what players of the running games are told and asked to do.
// Everything takes effect within a second, except the server list, news and gifts, which games read when they
// start.
#pragma once

#include <filesystem>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "services/database.h"
#include "services/server_records.h"

namespace Tessera {

struct NewsRow {
  int Number = 0;
  std::string Title, Body;
};

// A copy of a player's progress that can be put back.
struct BackupRow {
  int ServerNo = 0;
  std::string Name;  // the day's slot, or why it was set aside and when
  std::string Date;
};

// Who reads another language sees the first.
struct MailTitle {
  std::string Language;  // "English", "Korean", "Japanese", "Spanish", "Chinese", "ChineseTraditional"
  std::string Title;
};
struct MailItem {
  std::string Key;
  int64_t Amount = 0;
};
struct CouponRow {
  std::string Code, Kind, Reward;
};

struct AccountRow {
  std::string Player;
  std::optional<std::string> Name;
};

// What happens to a request instead of its usual way.
enum class Trouble {
  None,
  Fail,    // refused, nothing is done
  Cancel,  // as if the player had cancelled, or nothing were stored
  Lose,    // done, but the answer is lost
  Defer,   // of StorePurchase alone: what is bought waits for DecidePurchases
  Login,   // refused: the player isn't signed in to the store,
  Update   // or its program is too old
};

class ServiceOperator {
 public:
  // Creates the store when there is none yet.
  explicit ServiceOperator(const std::filesystem::path& store);

  ServerInfoContainer GetServerInfo();
  void SetServerInfo(const ServerInfoContainer& info);  // for all markets

  std::vector<NewsRow> GetNews();
  // Returns the item's number. The text is for everybody whose language has none of its own.
  int AddNews(const std::string& title, const std::string& body);
  // For players who read `language`: "ko", "ja", "en", "es", "zh-Hans", "zh-Hant".
  void TranslateNews(int number, const std::string& language, const std::string& title,
                     const std::string& body);
  bool RemoveNews(int number);

  void SetNotice(int serverNo, const ServerNoticeContainer& notice);

  // Mail to everybody on the server; players have thirty days to claim it.
  void SendMail(int serverNo, const std::vector<MailTitle>& titles, const std::vector<MailItem>& items);
  // To one player, who finds it at the next start.
  void SendGift(int serverNo, const std::string& player, const std::string& title,
                const std::vector<MailItem>& items);

  std::vector<CouponRow> GetCoupons();
  // Each player can redeem a code once, and one code of each kind. The reward:
  // "Item_Gold,1000/Item_Diamond,50".
  void SetCoupon(const std::string& code, const std::string& kind, const std::string& reward);
  bool RemoveCoupon(const std::string& code);

  // Approves or refuses all purchases that wait for it, and tells how many there were.
  int DecidePurchases(bool isApproved);

  // Players of this machine, without the invented ones.
  std::vector<AccountRow> GetAccounts();
  // A player's id by id or name.
  std::optional<std::string> FindPlayer(const std::string& idOrName);
  // "ForceSave" or "NicknameBan" in the player's login document. A ban, and its end, waits there for who is
  // away; false when nobody plays who could save.
  bool SetLoginFlag(const std::string& player, const std::string& flag, bool value);
  // Ends the player's running game; false when there is none.
  bool RemoveLogin(const std::string& player);

  // The daily backups of a player, and copies that were refused or replaced; newest first.
  std::vector<BackupRow> GetBackups(const std::string& player);
  // Puts a backup in place of the player's progress on the services and ends the running game. The next start
  // offers it; what it replaces becomes a backup itself. False when there is no such backup.
  bool Restore(const std::string& player, int serverNo, const std::string& backup);

  // For one request by its name, or "*" for all. Replaces what was set for it before.
  void SetTrouble(const std::string& request, Trouble trouble, double delaySeconds = 0);
  void ClearTroubles();

 private:
  std::unique_ptr<Database> storage_;
  Database& store_;
};

}  // namespace Tessera
