#include "core/screens/item_look.h"

#include "core/data/resource_load_system.h"

namespace Tessera {

void ShowItemLook(std::string_view itemKey, Image& icon, Image& frame, Image& stars) {
  icon.Set(GetSprite::ItemIcon(itemKey));
  frame.Set("Slot/Grade_0");
  stars.Object().SetActive(false);
}

}  // namespace Tessera
