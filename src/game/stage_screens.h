// How the screens over the battle are opened and closed.
#pragma once

namespace Tessera {

// When the game starts.
void SetGameStageScreens();

}  // namespace Tessera
