// Starts a new day, and prepares the player's first one.
#pragma once

namespace Tessera {

namespace NewDateStartSystem {
// Records the new date and runs the steps of Moment::NewDay, such as resetting daily limits.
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
