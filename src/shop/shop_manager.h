// The shop's goods and offers.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class ShopManager : public Singleton<ShopManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
