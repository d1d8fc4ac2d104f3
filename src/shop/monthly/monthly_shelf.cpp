#include "shop/monthly/monthly_shelf.h"

#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "items/item_info.h"
#include "items/item_packs.h"
#include "items/popups/item_look.h"
#include "shop/monthly/monthly_packages.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

void ShopInventoryMonthlySlotUIEntity::OnInit(std::string_view key) {
  ShopKey = key;
  SetKeyTexts(*this);
  const ShopMonthlyInfo& info = *PurchaseMonthlyInfoSystem::GetMonthlyInfo(key);
  TextUIDic[TextEnum::Set_Monthly_Name].Set(GetWord::Key(info.Title_Language_Key));
  TextUIDic[TextEnum::Set_Button_Claim].Set(GetWord::Key("Lang_Shop_Inventory_UI_Monthly_Slot_Button_Claim"));
  const std::string item = ItemPackSystem::GetFirstItemKey(info.Daily_Reward_Pack_Key);
  ImageUIic[ImageEnum::Set_Ground].Set(GradeBackground("Kit/Stage_", item));
  ImageUIic[ImageEnum::Set_Icon].Set(ItemDataInfoSystem::GetItemIcon(item));
  ShowPack(SlotContentEnum::Slot_Content_Immediately, info.Immediately_Reward_Pack_Key);
  ShowPack(SlotContentEnum::Slot_Content_Daily, info.Daily_Reward_Pack_Key);
  ButtonUIDic[ButtonEnum::Button_Purchase].Object().Add<Irreversible>().TakesMoney = true;
}

void ShopInventoryMonthlySlotUIEntity::ShowPack(SlotContentEnum list, const std::string& packKey) {
  for (const ItemInventoryData& item : ItemPackSystem::GetItemPackList(packKey)) {
    auto& slot = SlotUISystem::GetSlotToContent<MiniItemSlotUIEntity>(SlotContentUIDic[list]);
    slot.OnInitUI(item.ItemKey, item.Amount);
    slot.ExplainOnTap();
  }
}

void ShopInventoryMonthlySlotUIEntity::OnRefreshUI() {
  PurchaseMonthlyNotClaimProcessSystem::OnCheckMonthlyNotClaimAndToPost(ShopKey);
  const bool isForever = PurchaseMonthlyCheckSystem::IsForeverType(ShopKey);
  const bool isRunning = PurchaseMonthlyCheckSystem::IsRemainMonthReward(ShopKey);
  TextUIDic[TextEnum::Set_Price].Set(
      PurchasePriceTextSystem::GetPriceText(*PurchaseMonthlyInfoSystem::GetMonthlyInfo(ShopKey)));
  Button &purchase = ButtonUIDic[ButtonEnum::Button_Purchase], &claim = ButtonUIDic[ButtonEnum::Button_Claim];
  purchase.SetActive(!isForever || !PurchaseCheckSystem::IsPurchased(ShopKey));
  purchase.MarkActionChanged();  // ignores late taps, which would pay for another month
  claim.SetActive(isRunning);
  TextUIDic[TextEnum::Set_Total_Day].SetActive(isRunning && !isForever);
  if (!isRunning) return;
  claim.SetInteractable(!PurchaseMonthlyCheckSystem::IsAlreadyClaimToday(ShopKey));
  TextUIDic[TextEnum::Set_Total_Day].Set(
      GetWord::Key("Lang_Shop_Inventory_UI_Month_N_Day",
                   {std::to_string(PurchaseMonthlyRecordSystem::GetRemainDay(ShopKey))}));
}

void MonthlyContentSettingUISystem::SetDefaultSlotListUI(SceneObject& shelf) {
  using Slot = ShopInventoryMonthlySlotUIEntity;
  MonthlySlotList.Show(shelf, ShopSTO::GetInstance().ShopMonthlyInfoDic, [this](Slot& slot, const auto& row) {
    slot.OnInit(row.first);
    slot.ButtonUIDic[Slot::ButtonEnum::Button_Purchase].OnClick.Add(
        [this, &slot] { MonthlyPurchaseButtonUISystem::OnPurchase(slot.ShopKey, [this] { OnRefresh(); }); });
    slot.ButtonUIDic[Slot::ButtonEnum::Button_Claim].OnClick.Add([this, &slot] {
      MonthlyClaimButtonUISystem::OnClaim(slot.ShopKey);
      OnRefresh();
    });
  });
}

void MonthlyContentSettingUISystem::OnRefresh() {
  for (size_t i = 0; i < MonthlySlotList.Count(); ++i) MonthlySlotList[i].OnRefreshUI();
}

}  // namespace Tessera
