// The mail box.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {}  // namespace Tessera
