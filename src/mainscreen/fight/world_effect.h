// Short windows over the whole play screen that tell how a fight ended or what is about to begin. They close
// by themselves; whoever opens one goes on with its own steps.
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

  // `remainTime`: seconds until the window closes; 0 or less means the usual 2. Opening a window again gives
  // it its whole time anew. Closing one hides the others too.
  void OnOpenVictoryWindowUI(double remainTime);
  void OnCloseVictoryWindowUI();
  void OnOpenLoseWindowUI(double remainTime);
  void OnCloseLoseWindowUI();
  // Stays until it is closed.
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
