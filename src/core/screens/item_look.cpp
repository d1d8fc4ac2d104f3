#include "core/screens/item_look.h"

#include "items/item_manager.h"

namespace Tessera {

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background, Image& stars) {
  const ItemManager& items = ItemManager::GetInstance();
  icon.Set(items.DataInfoSys.GetItemIcon(itemKey));
  background.Set(items.FrameBackgroundImageSys.GetItemClassBackgroundImage(itemKey));
  const ItemTypeEnum type = items.DataInfoSys.GetItemType(itemKey);
  const bool hasStars = type == ItemTypeEnum::Weapon || type == ItemTypeEnum::Armor ||
                        type == ItemTypeEnum::Glove || type == ItemTypeEnum::Helmet;
  if (hasStars) stars.Set(items.DataInfoSys.GetItemStarGradeSprite(itemKey));
  stars.Object().SetActive(hasStars);
}

}  // namespace Tessera
