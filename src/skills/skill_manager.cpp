#include "skills/skill_manager.h"

namespace Tessera {}  // namespace Tessera
