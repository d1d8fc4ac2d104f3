// When the signs over the fight show, and where.
#pragma once

namespace Tessera {

// When the game starts.
void SetGameSigns();

}  // namespace Tessera
