// What a new day brings, and the player's first one.
#pragma once

namespace Tessera {

namespace NewDateStartSystem {
// Resets everything that counts by the day and sends the day's mails.
void OnReSet();
void SetDailyGiftItemList();
}  // namespace NewDateStartSystem

namespace FirstUserSystem {
// Whether the player has never played on this game server.
bool IsFirstUser();
void OnSetFirstUserData();
void OnGiftStarterToPost();
}  // namespace FirstUserSystem

namespace LogOnUserSystem {
void OnSetLogOnUserData();
}  // namespace LogOnUserSystem

}  // namespace Tessera
