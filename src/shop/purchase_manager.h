// Purchases through the market's store.
#pragma once

#include <string_view>

#include "core/managers/singleton.h"

namespace Tessera {

class PurchaseCheckSystem {
 public:
  // Whether the row of the shop was bought as often as it may be.
  bool IsLimitOver(std::string_view) const { return false; }
};

class PurchaseManager : public Singleton<PurchaseManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  PurchaseCheckSystem CheckSys;
};

}  // namespace Tessera
