// Counts the precious boxes that were opened since the player was last kept on the server.
#pragma once

#include "core/managers/singleton.h"
#include "items/item_boxes.h"

namespace Tessera {

class ItemManager : public Singleton<ItemManager> {
 public:
  ItemTreasureBoxOpenForceSaveSystem TreasureBoxOpenForceSaveSys;
};

}  // namespace Tessera
