// The mail box.
#pragma once

namespace Tessera {}  // namespace Tessera
