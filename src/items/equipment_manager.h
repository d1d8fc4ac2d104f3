// What the player's equipment has reached.
#pragma once

#include "core/managers/singleton.h"
#include "items/equipment.h"

namespace Tessera {}  // namespace Tessera
