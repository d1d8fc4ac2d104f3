// The chain of quests that leads a new player through the game.
#pragma once

namespace Tessera {}  // namespace Tessera
