// The operator's functions of the online services: the server list, news, notices, mail, coupons, purchases,
// players and simulated faults. The game reads the server list and gifts only when it starts.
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

// A copy of a player's progress that can be restored.
struct BackupRow {
  int ServerNo = 0;
  std::string Name;  // "1" to "7" for daily backups; otherwise "refused-" or "replaced-" and the time
  std::string Date;
};

// A mail's title in one language. Players whose language is missing see the first title.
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

// A fault to simulate for a request.
enum class SimulatedFault {
  None,
  Fail,    // refused, nothing is done
  Cancel,  // answered with NoRecord, as if the player had cancelled
  Lose,    // carried out, but the answer is lost
  Defer,   // only for StorePurchase: the purchase waits for DecidePurchases
  Login,   // refused: the player isn't signed in to the app store
  Update   // refused: the app store's own app is out of date
};

class ServiceOperator {
 public:
  // Opens the store, and creates or repairs it if necessary (see OpenStore).
  explicit ServiceOperator(const std::filesystem::path& store);

  ServerInfoContainer GetServerInfo();
  void SetServerInfo(const ServerInfoContainer& info);  // for players from all app stores

  std::vector<NewsRow> GetNews();
  // Returns the number of the news item. Players see this text if there is no translation into their
  // language.
  int AddNews(const std::string& title, const std::string& body);
  // Adds or replaces the translation for players with this profile language: "ko", "ja", "en", "es",
  // "zh-Hans", "zh-Hant".
  void TranslateNews(int number, const std::string& language, const std::string& title,
                     const std::string& body);
  bool RemoveNews(int number);

  void SetNotice(int serverNo, const ServerNoticeContainer& notice);

  // Sends mail to all players of a server, who can claim it for thirty days.
  void SendMail(int serverNo, const std::vector<MailTitle>& titles, const std::vector<MailItem>& items);
  // Sends items to one player, who finds them at the next start.
  void SendGift(int serverNo, const std::string& player, const std::string& title,
                const std::vector<MailItem>& items);

  std::vector<CouponRow> GetCoupons();
  // A player can redeem each code only once, on one game server. If several codes have the same `kind`, the
  // player gets the reward of only one of them on each game server. `reward` has the form
  // "Item_Gold,1000/Item_Diamond,50".
  void SetCoupon(const std::string& code, const std::string& kind, const std::string& reward);
  bool RemoveCoupon(const std::string& code);

  // Approves or refuses all purchases that wait for an approval, and returns their number.
  int DecidePurchases(bool isApproved);

  // Returns the real players, without the invented ones.
  std::vector<AccountRow> GetAccounts();
  // Returns the id of the real player with this id, name or number for customer support, or nullopt if there
  // is none.
  std::optional<std::string> FindPlayer(const std::string& idOrName);
  // Sets "ForceSave" or "NicknameBan" in the player's login document, which the running game reads. If the
  // game doesn't seem to be running, "NicknameBan" is kept for its next start, but "ForceSave" isn't set and
  // the function returns false.
  bool SetLoginFlag(const std::string& player, const std::string& flag, bool value);
  // Ends the player's running game. Returns false if none seems to be running.
  bool RemoveLogin(const std::string& player);

  // Returns the player's daily backups and the copies that were rejected or replaced, sorted by date, newest
  // first.
  std::vector<BackupRow> GetBackups(const std::string& player);
  // Replaces the player's progress on the services with a backup, and ends the running game. At the next
  // start, the player can continue from the restored progress. The replaced progress becomes a backup, too.
  // Returns false if there is no such backup.
  bool Restore(const std::string& player, int serverNo, const std::string& backup);

  // Simulates a fault, a delay or both for the request with this name. The name "*" stands for all requests
  // that have no setting of their own. Replaces the earlier setting for that name.
  void SetTrouble(const std::string& request, SimulatedFault trouble, double delaySeconds = 0);
  void ClearTroubles();

 private:
  std::unique_ptr<Database> storage_;
  Database& store_;
};

}  // namespace Tessera
