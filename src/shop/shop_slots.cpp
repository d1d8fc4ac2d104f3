#include "shop/shop_slots.h"

#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_boxes.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"
#include "shop/buying.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

namespace {

constexpr size_t kItemPanels = 5;

void PlayPress(const ShopPackageInfo& row) {
  SoundPlaySystem& sounds = SoundManager::GetInstance().PlaySys;
  sounds.OnEffectSoundPlay("Sound_Item_Open");
  if (row.Purchase_Type != PurchaseEnum::Ad) sounds.OnEffectSoundPlay("Sound_Item_Upgrade");
}

std::string PriceText(std::string_view shopKey, const ShopPackageInfo& row) {
  if (row.Purchase_Type == PurchaseEnum::Free) return GetWord::Key("Lang_Shop_Price_Free");
  if (row.Purchase_Type == PurchaseEnum::Ad) return GetWord::Key("Lang_Shop_Price_Ad");
  return PurchasePriceTextSystem::GetShopPriceText(shopKey);
}

bool IsPackage(const ShopPackageInfo& row) {
  return row.Shop_Category_Type != ShopCategoryEnum::Diamond &&
         row.Shop_Category_Type != ShopCategoryEnum::Ad;
}

std::string LimitText(std::string_view shopKey, const ShopPackageInfo& row) {
  // Diamonds and the goods of the tab for advertisements show no text if they have no limit, because it would
  // read "0/0". All other goods show their text even then.
  const bool isEndless = !IsPackage(row) && row.Purchase_Limit_Type == PurchaseLimitEnum::None;
  if (isEndless || row.Purchase_Limit_Language_Key.empty()) return {};
  return GetWord::Key(row.Purchase_Limit_Language_Key,
                      {std::to_string(PurchaseDataInfoSystem::GetCurrentLimitCount(shopKey)),
                       std::to_string(PurchaseDataInfoSystem::GetTotalLimitCount(shopKey))});
}

void ShowMileage(const ShopPackageInfo& row, SceneObject& panel, Text& amount) {
  panel.SetActive(!row.Reward_Pack_Key.empty());
  if (!row.Reward_Pack_Key.empty())
    amount.Set(NumberSystem::Grouped(double(ItemPackSystem::GetFirstItemAmount(row.Reward_Pack_Key))));
}

// Shows goods that consist of a single item.
void ShowThing(const ShopPackageInfo& row, Image& icon, Image& ground) {
  icon.Set(ItemPackSystem::GetFirstItemIcon(row.Product_Pack_Key));
  ground.Set(GradeBackground("Kit/Tile_", ItemPackSystem::GetFirstItemKey(row.Product_Pack_Key)));
}

std::string DescText(const std::string& languageKey, const ItemInventoryData& item) {
  return GetWord::Key(languageKey, {NumberSystem::Grouped(double(item.Amount))});
}

}  // namespace

// --- All slots

void ShopSlotUIEntity::OnInit(std::string_view shopKey, Action onBought) {
  ShopKey = shopKey;
  SetKeyTexts(*this);
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  if (!row) return;
  Button& purchase = ButtonUIDic["Button_Purchase"];
  const bool takesMoney = row->Purchase_Type == PurchaseEnum::Cash;
  if (takesMoney || row->Purchase_Type == PurchaseEnum::Mileage)
    purchase.Object().Add<Irreversible>().TakesMoney = takesMoney;
  purchase.OnPress.Add([row] { PlayPress(*row); });
  purchase.OnClick.Add([this, onBought] { PurchaseSystem::OnPurchaseButton(ShopKey, onBought); });
  if (row->Purchase_Type == PurchaseEnum::Ad && !IsPackage(*row))
    ButtonExtension::OnAddDelayOnClickEvent(purchase, 1);
  ButtonExtension::OnSetNeed(purchase, [this] { return PurchaseSystem::MissingForPurchase(ShopKey); });
  ShowGoods(*row);
}

void ShopSlotUIEntity::ExplainOnTap(std::string_view button, const std::string& itemKey) {
  ButtonUIDic[button].OnClick.Add([itemKey] {
    if (!ItemCheckSystem::IsRandomBoxTrue(itemKey))
      return Screen<ConsumeItemPopupUIManager>().OnOpenUI(itemKey, false);
    Alert::NoticePopup::OpenBig(ItemDataInfoSystem::GetItemName(itemKey),
                                {ItemDataInfoSystem::GetItemDescByLanguage(itemKey),
                                 {Speaker::Guide, ItemBoxConsumeSystem::ChancesOf(itemKey)}});
  });
}

void ShopSlotUIEntity::HideIfSoldOut(const ShopPackageInfo& row) {
  const bool isGone =
      row.Purchase_Limit_Type == PurchaseLimitEnum::Once && PurchaseCheckSystem::IsLimitOver(ShopKey);
  SceneObject* ware = GetObjectUIDic.Find("Get_Ware");
  if (ware) ware->SetActive(!isGone);
  // While the tab is visible, the place of a bought package stays empty. Otherwise the next package would
  // move under the finger that has just paid.
  if (!ware || !isGone || !Object().IsActive()) SetActive(!isGone);
  // A late tap on the slot that was here before must not buy this one.
  if (row.Purchase_Type == PurchaseEnum::Cash) ButtonUIDic["Button_Purchase"].MarkActionChanged();
}

void ShopSlotUIEntity::OnRefreshUI() {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(ShopKey);
  if (!row) return;
  if (row->Purchase_Type != PurchaseEnum::Mileage) HideIfSoldOut(*row);
  TextUIDic["Set_Limit"].Set(LimitText(ShopKey, *row));
  if (Text* price = TextUIDic.Find("Set_Price")) price->Set(PriceText(ShopKey, *row));
}

// --- Each kind of slot

void ShopInventoryPackageSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  TextUIDic[TextEnum::Set_Package_Name].Set(GetWord::Key(row.Title_Language_Key));
  if (!row.Title_Icon_Address.empty()) ImageUIic[ImageEnum::Set_Product_Icon].Set(row.Title_Icon_Address);
  ShowMileage(row, GetObjectUIDic[GetObjectEnum::Get_Mileage_Panel], TextUIDic[TextEnum::Set_Mileage_Amount]);

  const ItemList items = ItemPackSystem::GetItemPackOriginList(row.Product_Pack_Key);
  const auto& lines = row.Item_Language_Keys;
  for (size_t i = 0; i < kItemPanels; ++i) {
    const std::string number = std::to_string(i);
    const bool isShown = i < items.size() && i < lines.size() && !lines[i].empty();
    GetObjectUIDic["Get_Item_Panel_" + number].SetActive(isShown);
    if (!isShown) continue;
    ShowItemLook(items[i].ItemKey, ImageUIic["Set_Item_Icon_" + number],
                 ImageUIic["Set_Item_Frame_" + number]);
    TextUIDic["Set_Item_Desc_" + number].Set(
        GetWord::Key(lines[i], {GetWord::ShortNumber(double(items[i].Amount))}));
    ExplainOnTap("Button_Info_" + number, items[i].ItemKey);
  }
}

void ShopInventoryItemSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  const ItemInventoryData item = ItemPackSystem::GetFirstPackItem(row.Product_Pack_Key);
  ImageUIic[ImageEnum::Set_Background].Set(GradeBackground("Kit/Tile_", item.ItemKey));
  ImageUIic[ImageEnum::Set_Item_Icon].Set(row.Title_Icon_Address);
  TextUIDic[TextEnum::Set_Item_Desc].Set(GetWord::Key(row.Title_Language_Key));
  TextUIDic[TextEnum::Set_Item_Amount].Set(DescText("Lang_Shop_Item_Times", item));
  ShowMileage(row, GetObjectUIDic[GetObjectEnum::Get_Mileage_Panel], TextUIDic[TextEnum::Set_Mileage_Amount]);
}

void ShopInventoryMileageSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  ShowThing(row, ImageUIic[ImageEnum::Set_Get_Item_Icon], ImageUIic[ImageEnum::Set_Background]);
  const ItemInventoryData item = ItemPackSystem::GetFirstPackItem(row.Product_Pack_Key);
  ExplainOnTap("Button_Info", item.ItemKey);
  TextUIDic[TextEnum::Set_Package_Name].Set(DescText(row.Title_Language_Key, item));
  TextUIDic[TextEnum::Set_Get_Item_Desc].Set(ItemDataInfoSystem::GetItemName(item.ItemKey));
  TextUIDic[TextEnum::Set_Need_Item_Amount].Set(
      std::to_string(ItemPackSystem::GetFirstItemAmount(row.Price_Item_Pack_Key)));
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemPackSystem::GetFirstItemIcon(row.Price_Item_Pack_Key));
}

void ShopInventoryAdSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  ShowThing(row, ImageUIic[ImageEnum::Set_Get_Item_Icon], ImageUIic[ImageEnum::Set_Background]);
  const ItemInventoryData item = ItemPackSystem::GetFirstPackItem(row.Product_Pack_Key);
  ExplainOnTap("Button_Info", item.ItemKey);
  TextUIDic[TextEnum::Set_Package_Name].Set(GetWord::Key(row.Title_Language_Key));
  if (!row.Item_Language_Keys.empty())
    TextUIDic[TextEnum::Set_Get_Item_Desc].Set(DescText(row.Item_Language_Keys[0], item));
}

}  // namespace Tessera
