// Windows over the fight that announce its result or what is about to begin. Most close by themselves; the
// caller doesn't wait for them.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class EffectRenderer;

class WorldEffectUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WorldEffectUI";
  WIDGETS(ButtonEnum, Button_Class_Challenge_Close)
  WIDGETS(TextEnum, Set_Win_Complete_Desc, Set_Class_Gain, Set_Win_Alert_Notice)
  WIDGETS(ImageEnum, Set_Class_Figure, Set_Class_Emblem)
  WIDGETS(WindowEnum, Window_Victory, Window_Lose, Window_Class_Challenge_Complete, Window_Alert)
  WIDGETS(GetObjectEnum, Get_Effect_Victory)

  void OnInit();
  void OnOpenUI() { SetActive(true); }
  void OnCloseUI() { SetActive(false); }
  void OnAllCloseWindowUI();

  // `remainTime`: seconds until the window closes; 0 or less means the usual 2. Opening a window again
  // restarts its time. Closing one hides the others too.
  void OnOpenVictoryWindowUI(double remainTime);
  void OnCloseVictoryWindowUI();
  void OnOpenLoseWindowUI(double remainTime);
  void OnCloseLoseWindowUI();
  // Has no time limit: the player or the caller closes it.
  void OnOpenClassCompleteWindowUI();
  void OnCloseClassCompleteWindowUI();
  void OnOpenAllAlertWindowUI(std::string_view noticeText, double remainTime);
  void OnCloseAllAlertWindowUI();

 private:
  void Show(WindowEnum window, std::string_view sound);
  void Hide(WindowEnum window);
  void CloseAfter(RoutineHandle& slot, double seconds, void (WorldEffectUIManager::*close)());

  EffectRenderer* confetti_ = nullptr;
  RoutineHandle victory_, lose_, alert_;
};

}  // namespace Tessera
