#include "stats/buff_screens.h"

#include <algorithm>
#include <ranges>

#include "core/data/resource_load_system.h"
#include "core/numbers/get_date_time.h"
#include "core/numbers/number_system.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "shop/ad_rewards.h"
#include "stats/buffs.h"

namespace Tessera {

namespace {

using BuffCheckSystem::IsAlwaysOn;

bool IsAnyRunning() {
  return !IsAlwaysOn() && std::ranges::any_of(BuffSTO::GetInstance().BuffInfoDic, [](const auto& row) {
    return BuffCheckSystem::IsUseBuff(row.first);
  });
}

std::string EffectOf(const BuffInfo& info) {
  return NumberSystem::Decimal(100 + info.Buff_Get_Per * 100, 2) + "%";
}

}  // namespace

// --- The popup

void BuffInventoryItemSlotUIEntity::Show(std::string_view buffKey) {
  EntityKey = buffKey;
  const BuffInfo& info = BuffDataInfoSystem::GetBuffInfo(buffKey);
  const BuffData* buff = BuffDataInfoSystem::GetBuffData(buffKey);
  TextUIDic[TextEnum::Set_Buff_Description].Set(GetWord::Key(info.Desc_Language_Key));
  TextUIDic[TextEnum::Set_Buff_Effect].Set(EffectOf(info));
  ImageUIic[ImageEnum::Set_Buff_Icon].Set(GetSprite::Path(info.Icon_Resources_Address));
  ButtonUIDic[ButtonEnum::Ad_Button].SetActive(!IsAlwaysOn());
  GetObjectUIDic[GetObjectEnum::Get_Active_Buff].SetActive(IsAlwaysOn() || (buff && buff->IsUse));
  ShowRemainTime();

  Text& duration = TextUIDic[TextEnum::Set_Duration_Time];
  Text& limit = TextUIDic[TextEnum::Set_Daily_Limit];
  if (IsAlwaysOn()) {
    duration.Set(GetWord::Key("Lang_Buff_Infinite"));
    return limit.Set("");
  }
  duration.Set(
      GetWord::Key("Lang_Default_UI_N_Hour", {NumberSystem::Decimal(info.Duration_Time / 60 / 60, 2)}));
  limit.Set(GetWord::Key("Lang_Buff_Inventory_UI_Daily_Limit",
                         {std::to_string(buff ? buff->DailyUseCount : 0), std::to_string(info.Daily_Limit)}));
}

// A blessing that ends while the popup is open stays marked as active, with a remaining time of zero.
void BuffInventoryItemSlotUIEntity::ShowRemainTime() {
  const BuffData* buff = BuffDataInfoSystem::GetBuffData(EntityKey);
  const bool isMarked = GetObjectUIDic[GetObjectEnum::Get_Active_Buff].IsActiveSelf();
  TextUIDic[TextEnum::Set_Remain_Time].Set(
      buff && isMarked && !IsAlwaysOn() ? GetDateTime::GetSecondsToMs(buff->RemainDurationTime) : "");
}

void BuffInventoryUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::BlackWall].OnClick.Add({this, &BuffInventoryUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Close_Button].OnClick.Add({this, &BuffInventoryUIManager::OnCloseUI});
  slots_.OnMade = [this](BuffInventoryItemSlotUIEntity& slot) {
    slot.ButtonUIDic[BuffInventoryItemSlotUIEntity::ButtonEnum::Ad_Button].OnClick.Add(
        [this, &slot] { OnAdSlotButtonClick(slot.EntityKey); });
  };
}

void BuffInventoryUIManager::OnOpenUI() {
  ShowBuffs();
  RestartRoutine(watch_, WatchRemainTime(), this);
  ShowScreen(*this);
}

void BuffInventoryUIManager::ShowBuffs() {
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Inventory],
              std::views::keys(BuffSTO::GetInstance().BuffInfoDic),
              [](BuffInventoryItemSlotUIEntity& slot, const std::string& key) { slot.Show(key); });
}

void BuffInventoryUIManager::OnCloseUI() {
  watch_.Stop();
  HideScreen(*this);
}

Routine BuffInventoryUIManager::WatchRemainTime() {
  for (;;) {
    co_await Seconds(1);
    for (size_t i = 0; i < slots_.Count(); ++i) slots_[i].ShowRemainTime();
  }
}

void BuffInventoryUIManager::OnAdSlotButtonClick(const std::string& buffKey) {
  using Alert::FlowNotice::Key;
  if (IsAlwaysOn()) return Key("Lang_Buff_Inventory_UI_Already_Use");
  if (BuffPlayDataSystem::IsOverDailyLimit(buffKey)) return Key("Lang_Buff_Inventory_UI_Limit_Over");
  if (BuffCheckSystem::IsUseBuff(buffKey)) return Key("Lang_Buff_Inventory_UI_Already_Use");
  AdManager::OnShowAd([this, buffKey] { OnAdShowComplete(buffKey); });
}

void BuffInventoryUIManager::OnAdShowComplete(std::string_view buffKey) {
  BuffStartSystem::OnSetAddPlayItemBuff(buffKey);
  OnCloseUI();
  Alert::FlowNotice::Key("Lang_Buff_Inventory_UI_Start_Buff");
}

// --- Beside the fight

void BuffInventoryMiniSlotUIEntity::Show(std::string_view buffKey) {
  EntityKey = buffKey;
  const BuffInfo& info = BuffDataInfoSystem::GetBuffInfo(buffKey);
  TextUIDic[TextEnum::Set_Name].Set(GetWord::Key(info.Name_Language_Key));
  ImageUIic[ImageEnum::Set_Icon].Set(GetSprite::Path(info.Icon_Resources_Address));
  ShowRemainTime();
}

void BuffInventoryMiniSlotUIEntity::ShowRemainTime() {
  const BuffData* buff = BuffDataInfoSystem::GetBuffData(EntityKey);
  const bool isCounting = !IsAlwaysOn() && buff && buff->IsUse;
  TextUIDic[TextEnum::Set_Count].Set(
      isCounting ? TimeConverter::GetMinuteAndSecondsBySeconds(buff->RemainDurationTime) : "");
  GetObjectUIDic[GetObjectEnum::Get_Active_Buff].SetActive(isCounting || IsAlwaysOn());
}

void BuffMiniInventoryUIManager::OnInit() {
  slots_.OnMade = [](BuffInventoryMiniSlotUIEntity& slot) {
    slot.ButtonUIDic[BuffInventoryMiniSlotUIEntity::ButtonEnum::Button_Inventory].OnClick.Add(
        [] { Screen<BuffInventoryUIManager>().OnOpenUI(); });
  };
}

void BuffMiniInventoryUIManager::OnOpenUI() {
  BuffStartSystem::OnCheckAdPassThenAutoBuff();
  OnRefreshUI();
  SetActive(true);
}

void BuffMiniInventoryUIManager::OnRefreshUI() {
  slots_.Show(SlotContentUIDic[SlotContentEnum::Slot_Content_Mini],
              std::views::keys(BuffSTO::GetInstance().BuffInfoDic),
              [](BuffInventoryMiniSlotUIEntity& slot, const std::string& key) { slot.Show(key); });
  RestartRoutine(buffTimeUpdateHandle_, WatchRemainTime(), this);
}

Routine BuffMiniInventoryUIManager::WatchRemainTime() {
  while (IsAnyRunning()) {
    co_await Seconds(.5);
    for (size_t i = 0; i < slots_.Count(); ++i) slots_[i].ShowRemainTime();
  }
}

}  // namespace Tessera
