// Rewarded advertisements.
#pragma once

namespace Tessera {}  // namespace Tessera
