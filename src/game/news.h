// What shows itself, when and where.
#pragma once

namespace Tessera {

// When the game starts.
void SetGameNews();

}  // namespace Tessera
