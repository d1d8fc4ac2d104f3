// What the player's equipment has reached.
#pragma once

namespace Tessera {}  // namespace Tessera
