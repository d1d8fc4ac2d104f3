// The table of screens that the kinds of stage open and close.
#pragma once

namespace Tessera {

// Call before the first frame.
void SetGameStageScreens();

}  // namespace Tessera
