// The player's relics.
#pragma once

namespace Tessera {

namespace ItemArtifactSystem {
// Whether none of them can grow any further.
bool IsAllMax();
}  // namespace ItemArtifactSystem

}  // namespace Tessera
