#include "social/helpers/helper_popup.h"

#include <algorithm>

#include "account/title/server_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/button_needs.h"
#include "core/screens/key_texts.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "engine/run_data.h"
#include "mainscreen/main_icons.h"
#include "social/helpers/helper_summon.h"

namespace Tessera {

namespace {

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
}

void HelperPopupUIManager::OnCloseUI() {
  counterMonitorHandle_.Stop();
  HideScreen(*this);
}

Routine HelperPopupUIManager::Count() {
  constexpr double kMinute = 60;  // the shortest time shown; anything less would appear as 00:00
  for (;;) {
    const double left = HelperRecordSystem::GetNextPointRemainSeconds();
    TextUIDic[TextEnum::Set_Counter].Set(
        GetWord::Key("Lang_Helper_Popup_UI_Point_N_Timer_N",
                     {std::to_string(HelperRecordSystem::GetCurrentPoint()),
                      left > 0 ? GetWord::Key("Lang_Helper_Popup_UI_Next_N",
                                              {GetDateTime::GetMinutesToMs(std::max(kMinute, left))})
                               : ""}));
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
