// What happens at the game's great moments, in the order that counts.
#pragma once

namespace Tessera {

// When the game starts.
void SetGameMoments();

}  // namespace Tessera
