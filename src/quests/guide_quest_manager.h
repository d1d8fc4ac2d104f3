// The chain of quests that leads a new player through the game.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
