// The table of the signs over the fight: when and where each one appears.
#pragma once

namespace Tessera {

// Call before the first frame.
void SetGameSigns();

}  // namespace Tessera
