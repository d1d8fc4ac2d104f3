#include "battle/stage/quick_idle_reward.h"

#include "account/documents/get_data.h"
#include "account/server_manager.h"
#include "account/title/server_time.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_screens.h"
#include "core/data/setting_sto.h"
#include "core/screens/alert.h"
#include "core/screens/key_texts.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "items/item_adding.h"
#include "items/item_info.h"
#include "items/popups/item_alerts.h"
#include "items/price.h"
#include "quests/unlocks.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

bool StageQuickIdleRewardSystem::IsDailyMax() {
  return GetData::PlayerMainStageData()->QuickIdleRewardDailyCount >= SettingSTO::QuickIdleRewardDailyCount;
}

const StageQuickRewardInfo* StageQuickIdleRewardSystem::GetNextQuickRewardInfo() {
  if (IsDailyMax()) return nullptr;
  for (const auto& [key, row] : StageSTO::GetInstance().StageQuickRewardInfoDic)
    if (row.Target_Current_Count == GetData::PlayerMainStageData()->QuickIdleRewardDailyCount) return &row;
  return nullptr;
}

bool StageQuickIdleRewardSystem::OnStartQuickReward(int minutes) {
  const ItemList rewards = Calculation::IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(minutes);
  if (rewards.empty()) return false;
  ++GetData::PlayerMainStageData()->QuickIdleRewardDailyCount;
  ItemToInventorySystem::OnAddItemListToInventory(rewards);
  Alert::ItemGet::ToastPop(rewards, GetWord::Key("Lang_Qucik_Idle_Reward_List", {std::to_string(minutes)}));
  ServerManager::GetInstance().EventLogSys.OnQuickIdleRewardLog();
  return true;
}

// --- The screen

void QuickIdleRewardUIManager::OnInit() {
  SetKeyTexts(*this);
  using Loot = QuickIdleRewardUIManager;
  ButtonUIDic[ButtonEnum::Button_Play].OnClick.Add({this, &Loot::OnOpenUseWinUI});
  ButtonUIDic[ButtonEnum::Button_Use].OnClick.Add([this] {
    if (!use_.IsRunning()) use_ = StartRoutine(Use(), *this);
  });
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Use], [] {
    const StageQuickRewardInfo* next = StageQuickIdleRewardSystem::GetNextQuickRewardInfo();
    return next ? MissingFor({next->Need_Item_Key, next->Need_Item_Amount}) : Missing();
  });
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &Loot::OnCloseUseWinUI});
  ButtonUIDic[ButtonEnum::BlackWall].OnClick.Add({this, &Loot::OnCloseUseWinUI});
}

void QuickIdleRewardUIManager::OnOpenUI() {
  if (!OpenCheckSystem::IsOpen("Quick_Idle_Reward") || !StageQuickIdleRewardSystem::GetNextQuickRewardInfo())
    return;
  OnCloseUseWinUI();
  SetActive(true);
}

void QuickIdleRewardUIManager::OnCloseUI() {
  OnCloseUseWinUI();
  SetActive(false);
}

void QuickIdleRewardUIManager::OnOpenUseWinUI() {
  const StageQuickRewardInfo* next = StageQuickIdleRewardSystem::GetNextQuickRewardInfo();
  if (!next || !OpenCheckSystem::IsOpen("Quick_Idle_Reward") || TimerCompareSystem::IsClockOffAndNotice())
    return;

  const int left =
      SettingSTO::QuickIdleRewardDailyCount - GetData::PlayerMainStageData()->QuickIdleRewardDailyCount;
  TextUIDic[TextEnum::Set_Description].Set(
      GetWord::Key("Lang_Quick_Idle_Reward_UI_Description", {std::to_string(next->Reward_Minutes)}));
  TextUIDic[TextEnum::Set_Remain_Count].Set(
      GetWord::Key("Lang_Quick_Idle_Reward_UI_Remain_Count_N", {std::to_string(left)}));
  ImageUIic[ImageEnum::Set_Need_Item_Icon].Set(ItemDataInfoSystem::GetItemIcon(next->Need_Item_Key));
  TextUIDic[TextEnum::Set_Need_Item_Amount].Set(std::to_string(next->Need_Item_Amount));
  window_.Open(WindowUIDic[WindowEnum::Window_Use], {this, &QuickIdleRewardUIManager::OnCloseUseWinUI});
}

Routine QuickIdleRewardUIManager::Use() {
  const StageQuickRewardInfo* next = StageQuickIdleRewardSystem::GetNextQuickRewardInfo();
  if (!next) co_return;
  const Price price{next->Need_Item_Key, next->Need_Item_Amount};
  if (!CanPayAndNotice(price)) co_return;
  ServerLoadingUIManager& wait = Screen<ServerLoadingUIManager>();
  wait.OnOpenUI(GetWord::Key("Lang_Default_Notice_Loading"));
  co_await NextFrame();
  // The player pays only if he has received something.
  if (StageQuickIdleRewardSystem::OnStartQuickReward(next->Reward_Minutes)) Pay(price);
  co_await NextFrame();
  wait.OnCloseUI();
  OnCloseUseWinUI();
  if (StageQuickIdleRewardSystem::IsDailyMax()) OnCloseUI();
}

void StageQuickIdleRewardSystem::OnNewDay() {
  GetData::PlayerMainStageData()->QuickIdleRewardDailyCount = 0;
  StageUiOnOffSystem::OnOpen(StageScreen::IdleReward);
}

}  // namespace Tessera
