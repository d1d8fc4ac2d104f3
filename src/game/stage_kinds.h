// What sets the kinds of stage apart: a row each.
#pragma once

namespace Tessera {

// When the game starts.
void SetGameStageKinds();

}  // namespace Tessera
