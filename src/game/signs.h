// The table of the signs over the fight, such as notices, tips and the boss's life bar: when and where each
// one appears.
#pragma once

namespace Tessera {

// Call before the first frame.
void SetGameSigns();

}  // namespace Tessera
