// How often a row of the shop was bought. Nothing is sold yet, so no limit is ever reached.
#pragma once

#include <string_view>

namespace Tessera {

namespace PurchaseCheckSystem {
// Whether the row of the shop was bought as often as it may be.
inline bool IsLimitOver(std::string_view) {
  return false;
}
}  // namespace PurchaseCheckSystem

}  // namespace Tessera
