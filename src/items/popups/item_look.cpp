#include "items/popups/item_look.h"

#include <algorithm>
#include <string>

#include "core/text/get_word.h"
#include "items/item_info.h"
#include "items/item_packs.h"

namespace Tessera {

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background) {
  icon.Set(ItemDataInfoSystem::GetItemIcon(itemKey));
  background.Set("Slot/Grade_" +
                 std::to_string(std::max(0, ItemDataInfoSystem::GetItemClassGrade(itemKey) - 1)));
}

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background, Image& stars) {
  ShowItemLook(itemKey, icon, background);
  const ItemTypeEnum type = ItemDataInfoSystem::GetItemType(itemKey);
  const bool hasStars = type == ItemTypeEnum::Weapon || type == ItemTypeEnum::Armor ||
                        type == ItemTypeEnum::Glove || type == ItemTypeEnum::Helmet ||
                        type == ItemTypeEnum::PartnerWeapon;
  if (hasStars) stars.Set(ItemDataInfoSystem::GetItemStarGradeSprite(itemKey));
  stars.SetActive(hasStars);
}

void ShowFramedItem(std::string_view itemKey, Image& background, Image& icon, Image& frame) {
  std::string backgroundPath, iconPath, framePath;
  ItemFrameBackgroundImageSystem::GetOutBackgroundFrameIcon(itemKey, backgroundPath, iconPath, framePath);
  background.Set(backgroundPath);
  icon.Set(iconPath);
  frame.Set(framePath);
}

std::string GradeGround(std::string_view series, std::string_view itemKey) {
  return std::string(series) + std::to_string(ItemDataInfoSystem::GetItemClassGrade(itemKey));
}

void ShowPackLook(std::string_view packKey, Image& icon, Image& background, Text& amount) {
  ShowItemLook(ItemPackSystem::GetFirstItemKey(packKey), icon, background);
  amount.Set(GetWord::ShortNumber(double(ItemPackSystem::GetFirstItemAmount(packKey))));
}

}  // namespace Tessera
