#include "items/price.h"

#include "core/text/get_word.h"
#include "items/item_holdings.h"
#include "items/item_info.h"

namespace Tessera {

Missing MissingFor(const Price& price, std::string_view missingKey) {
  return ItemGetInventorySystem::IsNotEnoughItem(price.ItemKey, price.Amount) ? InNote(missingKey)
                                                                              : Missing();
}

Missing MissingFor(const ItemList& recipe) {
  const bool isThere = !recipe.empty() && ItemGetInventorySystem::IsEnoughItemList(recipe);
  return isThere ? "" : "Lang_Default_UI_Not_Enough_Goods";
}

bool CanPayAndNotice(const Price& price, std::string_view missingKey) {
  return !ButtonExtension::IsRefused(MissingFor(price, missingKey));
}

bool Pay(const Price& price, std::string_view missingKey) {
  if (!CanPayAndNotice(price, missingKey)) return false;
  if (price.Amount > 0) ItemUseInventorySystem::OnUseItemFromInventory(price.ItemKey, price.Amount);
  return true;
}

void ShowPrice(const Price& price, Text& amount, Image& icon) {
  amount.Set(GetWord::ShortNumber(double(price.Amount)));
  icon.Set(ItemDataInfoSystem::GetItemIcon(price.ItemKey));
}

}  // namespace Tessera
