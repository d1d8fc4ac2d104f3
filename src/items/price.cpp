#include "items/price.h"

#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "items/item_holdings.h"
#include "items/item_info.h"

namespace Tessera {

bool CanPay(const Price& price, std::string_view missingKey) {
  if (ItemGetInventorySystem::IsEnoughItem(price.ItemKey, price.Amount)) return true;
  ButtonExtension::OnRefuse(missingKey);
  return false;
}

bool Pay(const Price& price, std::string_view missingKey) {
  if (!CanPay(price, missingKey)) return false;
  if (price.Amount > 0) ItemUseInventorySystem::OnUseItemFromInventory(price.ItemKey, price.Amount);
  return true;
}

void ShowPrice(const Price& price, Text& amount, Image& icon, SceneObject& poor) {
  amount.Set(GetWord::ShortNumber(double(price.Amount)));
  icon.Set(ItemDataInfoSystem::GetItemIcon(price.ItemKey));
  poor.SetActive(!ItemGetInventorySystem::IsEnoughItem(price.ItemKey, price.Amount));
}

}  // namespace Tessera
