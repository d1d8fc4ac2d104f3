#include "items/popups/item_look.h"

#include <algorithm>
#include <string>

#include "core/numbers/number_system.h"
#include "core/text/get_word.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/reward_lists.h"

namespace Tessera {

namespace {

std::string GroundOf(std::string_view itemKey) {
  return "Slot/Grade_" + std::to_string(std::max(0, ItemDataInfoSystem::GetItemClassGrade(itemKey) - 1));
}

// True for gear, partners and partners' weapons.
bool HasStars(std::string_view itemKey) {
  return ItemDataInfoSystem::GetStarGrade(itemKey) > 0;
}

}  // namespace

PopupItem ThingOf(std::string_view itemKey, std::string amount) {
  return {.icon = ItemDataInfoSystem::GetItemIcon(itemKey),
          .ground = GroundOf(itemKey),
          .stars = HasStars(itemKey) ? ItemDataInfoSystem::GetItemStarGradeSprite(itemKey) : "",
          .amount = std::move(amount),
          .name = GetWord::ItemName(itemKey)};
}

std::vector<PopupItem> ThingsOf(const ItemList& items) {
  std::vector<PopupItem> things;
  for (const ItemInventoryData& item : ItemInventoryDataListMergeSystem::GetMergeToUniqueList(items))
    things.push_back(ThingOf(item.ItemKey, NumberSystem::Grouped(double(item.Amount))));
  return things;
}

std::vector<PopupItem> ThingsOf(const Price& price) {
  return {ThingOf(price.ItemKey, NumberSystem::Grouped(double(price.Amount)))};
}

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background) {
  icon.Set(ItemDataInfoSystem::GetItemIcon(itemKey));
  background.Set(GroundOf(itemKey));
}

void ShowItemLook(std::string_view itemKey, Image& icon, Image& background, Image& stars) {
  ShowItemLook(itemKey, icon, background);
  if (HasStars(itemKey)) stars.Set(ItemDataInfoSystem::GetItemStarGradeSprite(itemKey));
  stars.SetActive(HasStars(itemKey));
}

void ShowFramedItem(std::string_view itemKey, Image& background, Image& icon, Image& frame) {
  std::string backgroundPath, iconPath, framePath;
  ItemFrameBackgroundImageSystem::GetOutBackgroundFrameIcon(itemKey, backgroundPath, iconPath, framePath);
  background.Set(backgroundPath);
  icon.Set(iconPath);
  frame.Set(framePath);
}

std::string GradeBackground(std::string_view series, std::string_view itemKey) {
  return std::string(series) + std::to_string(ItemDataInfoSystem::GetItemClassGrade(itemKey));
}

void ShowPackLook(std::string_view packKey, Image& icon, Image& background, Text& amount) {
  ShowItemLook(ItemPackSystem::GetFirstItemKey(packKey), icon, background);
  amount.Set(GetWord::ShortNumber(double(ItemPackSystem::GetFirstItemAmount(packKey))));
}

}  // namespace Tessera
