// Purchases through the market's store.
#pragma once

#include <string_view>

#include "core/managers/singleton.h"

namespace Tessera {

namespace PurchaseCheckSystem {
// Whether the row of the shop was bought as often as it may be.
inline bool IsLimitOver(std::string_view) {
  return false;
}
}  // namespace PurchaseCheckSystem

}  // namespace Tessera
