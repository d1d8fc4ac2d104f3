#include "battle/stage/stage_manager.h"

namespace Tessera {}  // namespace Tessera
