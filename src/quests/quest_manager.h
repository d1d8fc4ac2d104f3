// Counts what the player does and what it is worth.
#pragma once

namespace Tessera {}  // namespace Tessera
