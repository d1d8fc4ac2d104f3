// The player's inventory and the table behind it.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class ItemManager : public Singleton<ItemManager> {
 public:
  bool isDone = false;

  void OnInit();
};

}  // namespace Tessera
