#include "items/popups/item_look.h"

#include <algorithm>
#include <string>

#include "items/item_info.h"

namespace Tessera {

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background, Image& stars) {
  icon.Set(ItemDataInfoSystem::GetItemIcon(itemKey));
  background.Set("Slot/Grade_" +
                 std::to_string(std::max(0, ItemDataInfoSystem::GetItemClassGrade(itemKey) - 1)));
  const ItemTypeEnum type = ItemDataInfoSystem::GetItemType(itemKey);
  const bool hasStars = type == ItemTypeEnum::Weapon || type == ItemTypeEnum::Armor ||
                        type == ItemTypeEnum::Glove || type == ItemTypeEnum::Helmet;
  if (hasStars) stars.Set(ItemDataInfoSystem::GetItemStarGradeSprite(itemKey));
  stars.Object().SetActive(hasStars);
}

}  // namespace Tessera
