#include "shop/offers/target_offer_screen.h"

#include <ranges>

#include "core/data/resource_load_system.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_look.h"
#include "shop/offers/target_offers.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_process.h"

namespace Tessera {

namespace {
constexpr size_t kMaxItems = 4;
}  // namespace

void ShopTargetItemSlotUIEntity::Show(const ItemInventoryData& item) {
  ItemKey = item.ItemKey;
  ShowItemLook(ItemKey, ImageUIic[ImageEnum::Set_Item_Icon], ImageUIic[ImageEnum::Set_Item_Background]);
  TextUIDic[TextEnum::Set_Item_Name].Set(ItemDataInfoSystem::GetItemName(ItemKey));
  TextUIDic[TextEnum::Set_Item_Amount].Set(GetWord::ShortNumber(double(item.Amount)));
}

void ShopTargetUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum button : {ButtonEnum::BlackWall, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &ShopTargetUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Purchase].OnClick.Add({this, &ShopTargetUIManager::OnPurchaseButtonClick});
  ItemSlotList.OnMade = [](ShopTargetItemSlotUIEntity& slot) {
    slot.ButtonUIDic[ShopTargetItemSlotUIEntity::ButtonEnum::Button_Info].OnClick.Add(
        [&slot] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(slot.ItemKey, true); });
  };
}

void ShopTargetUIManager::OnOpenUI(const std::string& key) {
  if (key.empty() || ShopTargetCheckSystem::IsPurchaseOrFinish(key)) return;
  SelectedShopTargetKey = key;
  const ShopTargetInfo& info = *ShopTargetInfoSystem::GetShopTargetInfo(key);
  ImageUIic[ImageEnum::Set_Banner].Set(GetSprite::Path(info.Title_Banner_Address));
  TextUIDic[TextEnum::Set_Banner_Title].Set(GetWord::Key(info.Title_Language_Key));
  TextUIDic[TextEnum::Set_Purchase_Name].Set(PurchasePriceTextSystem::GetPriceText(info));
  ItemSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Reward],
                    ItemPackSystem::GetItemPackList(info.Product_Pack_Key) | std::views::take(kMaxItems),
                    [](ShopTargetItemSlotUIEntity& slot, const ItemInventoryData& item) { slot.Show(item); });
  ShowScreen(*this);
}

void ShopTargetUIManager::OnCloseUI() {
  HideScreen(*this);
}

void ShopTargetUIManager::OnPurchaseButtonClick() {
  if (ShopTargetCheckSystem::IsPurchaseOrFinish(SelectedShopTargetKey)) return OnCloseUI();
  PurchaseProcessSystem::OnPurchaseByTarget(SelectedShopTargetKey, {});
}

}  // namespace Tessera
