// Events that run for a limited time.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
