// The ad pass: its holder gets the rewards of advertisements without watching them.
#pragma once

namespace Tessera {

namespace ItemAdPassSystem {
bool IsHaveAdPass();
// Updates GetDataRealTime::IsAddPass. Call when play begins and whenever the player may have received a pass.
void OnStartAdPassCheckAndSetRealtimeData();
// With the pass, completes the current guide quest if it asks the player to watch advertisements.
void OnCheckSetGuideQuest();
// Makes all blessings permanent if the player has the pass and the blessings aren't permanent yet.
void OnCheckSetAutoBuff();
}  // namespace ItemAdPassSystem

}  // namespace Tessera
