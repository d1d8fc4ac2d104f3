// What a new day brings, and the player's first one.
#pragma once

namespace Tessera {

class NewDateStartSystem {
 public:
  // Resets everything that counts by the day and sends the day's mails.
  void OnReSet();
  void SetDailyGiftItemList();
};

class FirstUserSystem {
 public:
  // Whether the player has never played on this game server.
  bool IsFirstUser() const;
  void OnSetFirstUserData();
  void OnGiftStarterToPost();
};

class LogOnUserSystem {
 public:
  void OnSetLogOnUserData();
};

}  // namespace Tessera
