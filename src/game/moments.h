// The table of moments: what each feature does at a level-up, on a new day and so on. The order matters.
#pragma once

namespace Tessera {

// Call before the first frame.
void SetGameMoments();

}  // namespace Tessera
