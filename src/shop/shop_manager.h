// The shop's goods and offers.
#pragma once

namespace Tessera {}  // namespace Tessera
