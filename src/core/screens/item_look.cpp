#include "core/screens/item_look.h"

#include "core/data/resource_load_system.h"

namespace Tessera {

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background, Image& stars) {
  icon.Set(GetSprite::ItemIcon(itemKey));
  background.Set("ClassFrames/Inventory_Slot_Background_Class_1");
  stars.Object().SetActive(false);
}

}  // namespace Tessera
