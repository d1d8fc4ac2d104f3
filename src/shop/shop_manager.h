// The shop's goods and offers.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
