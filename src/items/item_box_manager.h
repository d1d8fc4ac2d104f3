// Boxes that hold a choice of items.
#pragma once

#include "core/managers/singleton.h"
#include "items/item_boxes.h"

namespace Tessera {

class ItemBoxManager : public Singleton<ItemBoxManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  ItemBoxTreasureBoxDropSystem TreasureBoxDropSys;
  ItemBoxConsumeSystem ConsumeSys;
};

}  // namespace Tessera
