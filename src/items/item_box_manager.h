// Boxes that hold a choice of items.
#pragma once

#include "core/managers/singleton.h"
#include "items/item_boxes.h"

namespace Tessera {}  // namespace Tessera
