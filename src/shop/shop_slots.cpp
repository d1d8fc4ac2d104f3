#include "shop/shop_slots.h"

#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/sound/sound_manager.h"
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
constexpr double kRestAfterTap = 1;

// The same whether or not the press can go through.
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

std::string LimitText(std::string_view shopKey, const ShopPackageInfo& row) {
  if (row.Purchase_Limit_Language_Key.empty()) return {};
  return GetWord::Key(row.Purchase_Limit_Language_Key,
                      {std::to_string(PurchaseDataInfoSystem::GetCurrentLimitCount(shopKey)),
                       std::to_string(PurchaseDataInfoSystem::GetTotalLimitCount(shopKey))});
}

void ShowMileage(const ShopPackageInfo& row, SceneObject& panel, Text& amount) {
  panel.SetActive(!row.Reward_Pack_Key.empty());
  if (!row.Reward_Pack_Key.empty())
    amount.Set("+" + NumberSystem::Grouped(double(ItemPackSystem::GetFirstItemAmount(row.Reward_Pack_Key))));
}

// The one thing that a ware consists of.
void ShowThing(const ShopPackageInfo& row, Text& name, Text& amount, Image& icon, Image& ground) {
  const ItemInventoryData item = ItemPackSystem::GetFirstPackItem(row.Product_Pack_Key);
  name.Set(GetWord::Key(row.Title_Language_Key));
  amount.Set("×" + NumberSystem::Grouped(double(item.Amount)));
  icon.Set(ItemDataInfoSystem::GetItemIcon(item.ItemKey));
  ground.Set(GradeGround("Kit/Tile_", item.ItemKey));
}

}  // namespace

// --- All of them

void ShopSlotUIEntity::OnInit(std::string_view shopKey, Action onBought) {
  ShopKey = shopKey;
  SetKeyTexts(*this);
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(shopKey);
  if (!row) return;
  Button& purchase = ButtonUIDic["Button_Purchase"];
  const Action sound = [row] { PlayPress(*row); };
  purchase.OnClick.Add(sound);
  purchase.OnClick.Add([this, onBought] { PurchaseSystem::OnPurchaseButton(ShopKey, onBought); });
  ButtonExtension::OnAddDelayOnClickEvent(purchase, kRestAfterTap);
  ButtonExtension::OnSetNeed(
      purchase, [this] { return PurchaseSystem::MissingForPurchase(ShopKey); }, sound);
  ShowGoods(*row);
  if (ButtonUIDic.Find("Button_Info"))
    ExplainOnTap("Button_Info", ItemPackSystem::GetFirstItemKey(row->Product_Pack_Key));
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

void ShopSlotUIEntity::OnRefreshUI() {
  const ShopPackageInfo* row = PurchaseDataInfoSystem::GetShopInfo(ShopKey);
  if (!row) return;
  const bool isOver = PurchaseCheckSystem::IsLimitOver(ShopKey);
  SetActive(!isOver || row->Purchase_Limit_Type != PurchaseLimitEnum::Once);
  ButtonUIDic["Button_Purchase"].BecomeAnother();  // it may have slid to where another one was bought
  TextUIDic["Set_Limit"].Set(LimitText(ShopKey, *row));
  if (Text* price = TextUIDic.Find("Set_Price")) price->Set(PriceText(ShopKey, *row));
}

// --- Each of them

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
        GetWord::Key(lines[i], {NumberSystem::Grouped(double(items[i].Amount))}));
    ExplainOnTap("Button_Info_" + number, items[i].ItemKey);
  }
}

void ShopInventoryItemSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  Image& icon = ImageUIic[ImageEnum::Set_Item_Icon];
  ShowThing(row, TextUIDic[TextEnum::Set_Item_Desc], TextUIDic[TextEnum::Set_Item_Amount], icon,
            ImageUIic[ImageEnum::Set_Background]);
  if (!row.Title_Icon_Address.empty()) icon.Set(row.Title_Icon_Address);
  ShowMileage(row, GetObjectUIDic[GetObjectEnum::Get_Mileage_Panel], TextUIDic[TextEnum::Set_Mileage_Amount]);
}

void ShopInventoryMileageSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  ShowThing(row, TextUIDic[TextEnum::Set_Package_Name], TextUIDic[TextEnum::Set_Get_Item_Desc],
            ImageUIic[ImageEnum::Set_Get_Item_Icon], ImageUIic[ImageEnum::Set_Background]);
  TextUIDic[TextEnum::Set_Need_Item_Amount].Set(
      std::to_string(ItemPackSystem::GetFirstItemAmount(row.Price_Item_Pack_Key)));
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemPackSystem::GetFirstItemIcon(row.Price_Item_Pack_Key));
}

void ShopInventoryAdSlotUIEntity::ShowGoods(const ShopPackageInfo& row) {
  ShowThing(row, TextUIDic[TextEnum::Set_Package_Name], TextUIDic[TextEnum::Set_Get_Item_Desc],
            ImageUIic[ImageEnum::Set_Get_Item_Icon], ImageUIic[ImageEnum::Set_Background]);
}

}  // namespace Tessera
