// The summoning of partners.
#pragma once

namespace Tessera {}  // namespace Tessera
