#include "events/attendance/attendance_pass_screen.h"

#include <algorithm>
#include <iterator>
#include <utility>

#include "account/title/server_time.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "engine/canvas/irreversible.h"
#include "engine/scene_object.h"
#include "events/attendance/attendance_pass.h"
#include "events/event_table.h"
#include "items/item_info.h"
#include "items/popups/consume_item_popup.h"
#include "items/popups/item_alerts.h"
#include "items/popups/item_look.h"
#include "shop/purchases/price_texts.h"
#include "shop/purchases/purchase_process.h"
#include "shop/purchases/purchase_records.h"

namespace Tessera {

using namespace AttendancePassCheckSystem;
using namespace AttendancePassDataInfoSystem;

// --- A day

void AttendancePassRewardSlotUIEntity::Show(std::string_view passKey, const AttendancePassRewardData& row) {
  DayKey = row.Day;
  FreeItemKey = row.Free_Item_Key;
  PaidItemKey = row.Paid_Item_Key;
  ShowItemLook(FreeItemKey, ImageUIic[ImageEnum::Set_Free_Reward_Icon],
               ImageUIic[ImageEnum::Set_Free_Reward_Ground]);
  ShowItemLook(PaidItemKey, ImageUIic[ImageEnum::Set_Paid_Reward_Icon],
               ImageUIic[ImageEnum::Set_Paid_Reward_Ground]);
  TextUIDic[TextEnum::Set_Day].Set(std::to_string(row.Day));
  TextUIDic[TextEnum::Set_Free_Reward_Amount].Set(GetWord::ShortNumber(double(row.Free_Item_Amount)));
  TextUIDic[TextEnum::Set_Paid_Reward_Amount].Set(GetWord::ShortNumber(double(row.Paid_Item_Amount)));

  const bool isOpen = IsCorrectAttendanceOfDay(passKey, row.Day);
  const std::pair<GetObjectEnum, bool> states[] = {
      {GetObjectEnum::Get_Particle_Slot, row.Effect_Light == EffectShowEnum::Show},
      {GetObjectEnum::Get_Not_Open, !isOpen},
      {GetObjectEnum::Get_Free_Claim, isOpen && IsFreeClaimed(passKey, row.Day)},
      {GetObjectEnum::Get_Paid_Claim, isOpen && IsPaidClaimed(passKey, row.Day)},
      {GetObjectEnum::Get_Paid_Lock, !IsPurchasePass(passKey)}};
  for (const auto& [object, isShown] : states) GetObjectUIDic[object].SetActive(isShown);
  ButtonUIDic[ButtonEnum::Button_Claim].SetInteractable(IsPossibleClaim(passKey, row.Day));
}

// --- The screen

void AttendancePassUIManager::OnInit() {
  SetKeyTexts(*this);
  for (const ButtonEnum button : {ButtonEnum::Tap_Close, ButtonEnum::Button_Close})
    ButtonUIDic[button].OnClick.Add({this, &AttendancePassUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_All_Claim].OnClick.Add(
      {this, &AttendancePassUIManager::OnAllClaimButtonClick});
  ButtonUIDic[ButtonEnum::Button_Pass_Purchase].OnClick.Add(
      {this, &AttendancePassUIManager::OnAttendancePassPurchaseButtonClick});
  ButtonUIDic[ButtonEnum::Button_Pass_Purchase].Object().Add<Irreversible>().TakesMoney = true;
  using Slot = AttendancePassRewardSlotUIEntity;
  PassRewardSlotList.OnMade = [this](Slot& slot) {
    slot.TextUIDic[Slot::TextEnum::Set_Button_Claim].Set(
        GetWord::Key("Lang_Attendance_Pass_UI_Button_Claim"));
    slot.ButtonUIDic[Slot::ButtonEnum::Button_Claim].OnClick.Add(
        [this, &slot] { OnSlotClaimButtonClick(slot.DayKey); });
    slot.ButtonUIDic[Slot::ButtonEnum::Button_Free_Info].OnClick.Add(
        [&slot] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(slot.FreeItemKey, true); });
    slot.ButtonUIDic[Slot::ButtonEnum::Button_Paid_Info].OnClick.Add(
        [&slot] { Screen<ConsumeItemPopupUIManager>().OnOpenUI(slot.PaidItemKey, true); });
  };
}

void AttendancePassUIManager::OnOpenUI() {
  if (TimerCompareSystem::IsClockOffAndNotice() || !IsPlayEvent()) return;
  OnRefreshUI();
  ShowScreen(*this);
  ScrollToOpenDay();
}

void AttendancePassUIManager::OnCloseUI() {
  HideScreen(*this);
}

void AttendancePassUIManager::OnRefreshUI() {
  const std::string pass = GetCurrentAttendancePassKey();
  if (pass.empty()) return OnCloseUI();
  AttendancePassRecordSystem::OnSetNewDayAttendance();
  ImageUIic[ImageEnum::Set_Banner].Set(EventSTO::GetInstance().InfoDic.Find(pass)->Banner_Address);

  Button& purchase = ButtonUIDic[ButtonEnum::Button_Pass_Purchase];
  purchase.SetActive(!IsPurchasePass(pass));
  if (std::exchange(shownPass_, pass) != pass) purchase.MarkActionChanged();
  if (const ShopAttendancePassInfo* price = PurchaseDataInfoSystem::GetAttendancePassInfoByEventKey(pass))
    TextUIDic[TextEnum::Set_Button_Purchase].Set(PurchasePriceTextSystem::GetPurchaseButtonText(*price));

  const auto rewards = GetRewardList(pass);
  const int last = GetLastReachableDay(pass);
  double diamonds = 0;
  for (const AttendancePassRewardData& row : rewards)
    if (row.Day <= last && row.Paid_Item_Key == "Item_Diamond") diamonds += double(row.Paid_Item_Amount);
  TextUIDic[TextEnum::Set_Desc].Set(
      GetWord::Key("Lang_Game_Pass_Content_Slot_UI_Total",
                   {ItemDataInfoSystem::GetItemName("Item_Diamond"), NumberSystem::Grouped(diamonds)}));
  PassRewardSlotList.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Reward], rewards,
                          [&](AttendancePassRewardSlotUIEntity& slot, const AttendancePassRewardData& row) {
                            slot.Show(pass, row);
                          });
  ButtonUIDic[ButtonEnum::Button_All_Claim].SetInteractable(
      std::ranges::any_of(rewards, [&](const auto& row) { return IsPossibleClaim(pass, row.Day); }));
}

// Scrolls to the first day with a reward to claim or, if there is none, to the first day not yet reached.
void AttendancePassUIManager::ScrollToOpenDay() {
  auto* scroll = GetObjectUIDic[GetObjectEnum::Get_Scroll_Rect].Get<ScrollView>();
  if (!scroll) return;
  const std::string pass = GetCurrentAttendancePassKey();
  for (size_t i = 0; i < PassRewardSlotList.Count(); ++i) {
    AttendancePassRewardSlotUIEntity& slot = PassRewardSlotList[i];
    if (IsPossibleClaim(pass, slot.DayKey) || !IsCorrectAttendanceOfDay(pass, slot.DayKey)) {
      ScrollRectExtension::ScrollToCore(*scroll, slot.Object(), 1);
      return;
    }
  }
}

// --- Rewards and the purchase. If the month of the displayed pass is over, a press only shows the new pass.

void AttendancePassUIManager::OnSlotClaimButtonClick(int day) {
  if (GetCurrentAttendancePassKey() != shownPass_) return OnRefreshUI();
  const ItemList items = AttendancePassRecordSystem::OnClaim(shownPass_, day);
  OnRefreshUI();
  Alert::ItemGet::ToastList(items);
}

void AttendancePassUIManager::OnAllClaimButtonClick() {
  if (GetCurrentAttendancePassKey() != shownPass_) return OnRefreshUI();
  ItemList all;
  for (const AttendancePassRewardData& row : GetRewardList(shownPass_))
    std::ranges::move(AttendancePassRecordSystem::OnClaim(shownPass_, row.Day), std::back_inserter(all));
  OnRefreshUI();
  if (!all.empty()) Alert::ItemGet::ToastPop(all);
}

void AttendancePassUIManager::OnAttendancePassPurchaseButtonClick() {
  const bool isBought = IsPurchasePass(shownPass_);  // by a payment that arrived late
  if (isBought || GetCurrentAttendancePassKey() != shownPass_) return OnRefreshUI();
  PurchaseProcessSystem::OnPurchaseByAttendancePass(shownPass_,
                                                    {this, &AttendancePassUIManager::OnRefreshUI});
}

}  // namespace Tessera
