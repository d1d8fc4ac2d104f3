// The summoning of partners.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
