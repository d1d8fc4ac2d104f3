// The pass whose holder gets what advertisements pay without watching them.
#pragma once

namespace Tessera {

namespace ItemAdPassSystem {
bool IsHaveAdPass();
// When play begins, and whenever a pass may have been bought.
void OnStartAdPassCheckAndSetRealtimeData();
// A goal that asks for advertisements is reached with the pass.
void OnCheckSetGuideQuest();
// Whoever has just come by the pass gets the blessings for good.
void OnCheckSetAutoBuff();
}  // namespace ItemAdPassSystem

}  // namespace Tessera
