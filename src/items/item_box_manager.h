// Boxes that hold a choice of items.
#pragma once

namespace Tessera {}  // namespace Tessera
