// Events that run for a limited time.
#pragma once

namespace Tessera {}  // namespace Tessera
