// The table of stage kinds. It decides, for example, what follows a death and which screens are open.
#pragma once

namespace Tessera {

// Call before the first frame.
void SetGameStageKinds();

}  // namespace Tessera
