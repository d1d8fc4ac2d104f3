// The looks of characters: what there is, what the player has, and how units are dressed.
#pragma once

#include "companions/skin_data.h"
#include "companions/skin_equip.h"
#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
