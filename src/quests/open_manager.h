// Features that open as the player advances.
#pragma once

namespace Tessera {

// Opens what the newly reached stage unlocks.
namespace OpenMainStageLevelCheckSystem {
inline void OnCheckStart() {}
}  // namespace OpenMainStageLevelCheckSystem

}  // namespace Tessera
