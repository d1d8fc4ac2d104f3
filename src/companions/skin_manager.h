// The looks of characters: what there is, what the player has, and how units are dressed.
#pragma once

namespace Tessera {}  // namespace Tessera
