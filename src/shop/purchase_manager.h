// Purchases through the market's store.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PurchaseManager : public Singleton<PurchaseManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
