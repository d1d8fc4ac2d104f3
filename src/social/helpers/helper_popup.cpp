#include "social/helpers/helper_popup.h"

#include <algorithm>

#include "account/title/server_time.h"
#include "companions/skins/avatar_looks.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "mainscreen/main_icons.h"
#include "social/helpers/helper_summon.h"
#include "social/ranking/boards.h"
#include "social/ranking/players_around.h"
#include "social/snapshots/avatar_profile.h"

namespace Tessera {

namespace {

using Neighbours = HelperPopupUIManager::GetObjectEnum;
constexpr Neighbours kNeighbours[] = {Neighbours::Get_Neighbour_1, Neighbours::Get_Neighbour_2,
                                      Neighbours::Get_Neighbour_3};

struct HelperButton {
  RoutineHandle timer;
};

Routine RenewButton() {
  using enum MainIconUIManager::TextEnum;
  for (;;) {
    auto& texts = Screen<MainIconUIManager>().TextUIDic;
    const double left = HelperRecordSystem::GetNextPointRemainSeconds();
    texts[Set_Helper_Timer].Set(left > 0 ? GetDateTime::GetMinutesToMs(left) : "");
    texts[Set_Helper_Count].Set(std::to_string(HelperRecordSystem::GetCurrentPoint()));
    co_await Seconds(60);
  }
}

Missing MissingForCall() {
  return HelperCheckSystem::IsHavePoint() ? "" : "Lang_Helper_Popup_UI_No_Have_Point";
}

}  // namespace

void HelperPopupUIManager::OnInit() {
  SetKeyTexts(*this);
  ButtonUIDic[ButtonEnum::Button_Close].OnClick.Add({this, &HelperPopupUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Black_Wall_Close].OnClick.Add({this, &HelperPopupUIManager::OnCloseUI});
  ButtonUIDic[ButtonEnum::Button_Spawn].OnClick.Add({this, &HelperPopupUIManager::OnSpawnButtonClick});
  ButtonExtension::OnSetNeed(ButtonUIDic[ButtonEnum::Button_Spawn], MissingForCall);
}

void HelperPopupUIManager::OnOpenUI() {
  if (HelperCheckSystem::IsBeginnerNotPass())
    return Alert::FlowNotice::Key("Lang_Helper_Popup_UI_Alert_Do_Not_Use");
  ShowScreen(*this);
  RestartRoutine(counterMonitorHandle_, Count(), this);
  RestartRoutine(neighboursHandle_, MeetNeighbours(), this);
}

void HelperPopupUIManager::OnCloseUI() {
  counterMonitorHandle_.Stop();
  HideScreen(*this);
}

Routine HelperPopupUIManager::MeetNeighbours() {
  ShowNeighbours();
  if (!RankingLoadTimeRecordSystem::IsLoadTimeOver(LeaderboardEnum::StageAround)) co_return;
  RankingStageAroundLoadSystem::OnLoadWaitThenSetToDicAndMyStageRanking();
  co_await Until(RankingStageAroundLoadSystem::IsComplete);
  ShowNeighbours();
}

void HelperPopupUIManager::ShowNeighbours() {
  const auto& around = RankingListRecordSystem::GetList(LeaderboardEnum::StageAround);
  const int own = RankingMyRankingRecordSystem::GetMyRanking(LeaderboardEnum::Stage);
  auto next = std::ranges::find_if(around, [own](const auto& entry) { return entry.Position + 2 >= own; });
  for (const Neighbours place : kNeighbours) {
    const auto& profile = next == around.end() ? std::nullopt : (next++)->Profile;
    SkinAvatarProfileConvertSkinAndWeaponSystem::OnSetSkinToAvatarUI(GetObjectUIDic[place],
                                                                     GetAvatarText(profile));
  }
}

Routine HelperPopupUIManager::Count() {
  for (;;) {
    const double left = HelperRecordSystem::GetNextPointRemainSeconds();
    TextUIDic[TextEnum::Set_Counter].Set(GetWord::Key(
        "Lang_Helper_Popup_UI_Point_N_Timer_N",
        {std::to_string(HelperRecordSystem::GetCurrentPoint()),
         left > 0 ? GetWord::Key("Lang_Helper_Popup_UI_Next_N", {GetDateTime::GetMinutesToMs(left)}) : ""}));
    co_await Seconds(1);
  }
}

void HelperPopupUIManager::OnSpawnButtonClick() {
  Button& call = ButtonUIDic[ButtonEnum::Button_Spawn];
  if (!call.IsInteractable() || HelperCheckSystem::IsBeginnerNotPass() ||
      TimerCompareSystem::IsClockOffAndNotice())
    return;
  if (ButtonExtension::IsRefused(MissingForCall())) return;
  HelperSpawnSystem::OnCheckAndSpawn();
  UIDelayButtonSystem::OnDelaySetButton(call, 60);
  OnCloseUI();
}

void HelperTimerUISystem::OnStartTimerAndCounterRefresh() {
  RestartRoutine(RunData<HelperButton>().timer, RenewButton());
}
void HelperTimerUISystem::OnStopTimer() {
  RunData<HelperButton>().timer.Stop();
}

}  // namespace Tessera
