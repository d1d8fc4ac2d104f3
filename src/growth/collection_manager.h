// The collection of materials, products and sets.
#pragma once

namespace Tessera {}  // namespace Tessera
