// The collection of materials, products and sets.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
