#include "events/hot_time.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "battle/stage/stage_screens.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "events/event_records.h"
#include "events/event_windows.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "stats/player_battle_data.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

const auto* CurrentRow() {
  return FirstRunning(EventSTO::GetInstance().HotTimeInfoDic, &HotTimeInfo::Start_Date_Time,
                      &HotTimeInfo::End_Date_Time, GetDateTime::GetServerLocalTime());
}

void SetBonus(double gold, double experience) {
  using namespace StatDataAddMergeToDicSystem;
  SetStatDicReplaceStatValue(StatDicEnum::HotTime, StatEnum::GetGoldLastPerStat, gold);
  SetStatDicReplaceStatValue(StatDicEnum::HotTime, StatEnum::GetExpLastPerStat, experience);
  OnSetTemporary(StatDicEnum::HotTime);
}

void OpenGuide() {
  const HotTimeInfo* hotTime = EventHotTimeSystem::GetCurrentHotTimeInfo();
  if (!hotTime) return;
  // Blessings add to this bonus. While one runs, the golden hour raises the income by a smaller share.
  const StatData all = StatStatDicSumSystem::GetCalculateStatDicSum(true);
  const auto percent = [](double bonus, double sum) {
    return std::to_string(std::lround(100 * bonus / (1 + sum - bonus)));
  };
  const std::string end = hotTime->End_Date_Time.ToDateTimeText().substr(11, 5);
  Alert::Help::Text(
      GetWord::Key("Lang_Hot_Time_UI_Guide", {end, percent(hotTime->Get_Gold_Per, all.GetGoldLastPerStat),
                                              percent(hotTime->Get_Exp_Per, all.GetExpLastPerStat)}));
}

}  // namespace

bool EventHotTimeSystem::IsNowHotTime() {
  return RunData<EventContainer>().IsHotTimeNow;
}

const HotTimeInfo* EventHotTimeSystem::GetCurrentHotTimeInfo() {
  const auto* row = CurrentRow();
  return row ? &row->second : nullptr;
}

std::string EventHotTimeSystem::GetCurrentHotTimeKey() {
  const auto* row = CurrentRow();
  return row ? row->first : "";
}

bool EventHotTimeSystem::IsNotYetClaimGift() {
  const std::string key = GetCurrentHotTimeKey();
  const auto& claimed = GetData::PlayerEventData()->HotTimeGiftClaimList;
  return !key.empty() && std::ranges::find(claimed, key) == claimed.end();
}

void EventHotTimeSystem::OnClaimHotTimeGift(const std::string& hotTimeKey) {
  constexpr size_t kMost = 20, kKept = 10;
  auto& claimed = GetData::PlayerEventData()->HotTimeGiftClaimList;
  if (claimed.size() > kMost) claimed.erase(claimed.begin(), claimed.end() - kKept);
  claimed.push_back(hotTimeKey);
}

void StatHotTimeSystem::OnCheckSetHotTimeSTO() {
  EventContainer& events = RunData<EventContainer>();
  const HotTimeInfo* hotTime = EventHotTimeSystem::GetCurrentHotTimeInfo();
  if (events.IsHotTimeNow) {
    if (hotTime && hotTime->End_Date_Time == events.HotTimeEndDateTime) return;
    events.IsHotTimeNow = false;
    SetBonus(0, 0);
    Screen<HotTimeUIManager>().OnCloseUI();
  }
  if (!hotTime) return;
  events.IsHotTimeNow = true;
  events.HotTimeEndDateTime = hotTime->End_Date_Time;
  SetBonus(hotTime->Get_Gold_Per, hotTime->Get_Exp_Per);
  StageUiOnOffSystem::OnOpen(StageScreen::HotTime);
  Alert::FlowNotice::Key("Lang_Hot_Time_UI_Alert_Hot_Time_Start");
}

// --- The buttons over the fight

void HotTimeUIManager::OnInit() {
  SetKeyTexts(*this);
  TextUIDic[TextEnum::Set_Time].Set(GetWord::Key("Lang_Hot_Time_UI_Hot_Time"));
  ButtonUIDic[ButtonEnum::Button_Guide].OnClick.Add(OpenGuide);
  ButtonUIDic[ButtonEnum::Button_Gift].OnClick.Add({this, &HotTimeUIManager::OnGiftButtonClick});
}

void HotTimeUIManager::OnOpenUI() {
  if (!EventHotTimeSystem::IsNowHotTime()) return;
  ButtonUIDic[ButtonEnum::Button_Gift].SetActive(EventHotTimeSystem::IsNotYetClaimGift());
  SetActive(true);
}

void HotTimeUIManager::OnGiftButtonClick() {
  if (!EventHotTimeSystem::IsNowHotTime()) return;
  ButtonUIDic[ButtonEnum::Button_Gift].SetActive(false);
  if (!EventHotTimeSystem::IsNotYetClaimGift()) return;
  const auto& [key, hotTime] = *CurrentRow();
  const ItemList gift = ItemPackSystem::GetItemPackList(hotTime.Reward_Pack_Key);
  EventHotTimeSystem::OnClaimHotTimeGift(key);
  ServerManager::GetInstance().EventLogSys.OnHotTimeGiftClaim(key);
  ItemToInventorySystem::OnAddItemListToInventory(gift);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  Alert::ItemGet::ToastPop(gift, GetWord::Key("Lang_Hot_Time_UI_Gift_Title"));
}

}  // namespace Tessera
