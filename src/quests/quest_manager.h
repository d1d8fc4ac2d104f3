// Counts what the player does and what it is worth.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
