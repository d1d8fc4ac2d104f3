#include "account/user_manager.h"

namespace Tessera {}  // namespace Tessera
