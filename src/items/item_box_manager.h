// Boxes that hold a choice of items.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class ItemBoxManager : public Singleton<ItemBoxManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
