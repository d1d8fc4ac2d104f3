// Darkens everything except one button, and only that button can be tapped. Each button is registered once,
// under the key of the goal that needs it:
//
//   GuideTutorialUIManager& tutorial = Screen<GuideTutorialUIManager>();
//   tutorial.OnSetScreenArea(button.Object(), "Guide_1");
//   tutorial.OnOpenTutorialBoxUI("Guide_1");
//
// Nothing opens this yet: guide_moves.cpp leads the player to the guide's goals without it.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"
#include "engine/routine.h"

namespace Tessera {

struct TutorialInfo {
  int Index_No = 0;
  std::string Dialog_Key;  // dialogue before the button is highlighted
  std::string Blind_Key;   // key under which the button is registered
  std::string Reward_Package_Key;
  RECORD_FIELDS(Index_No, Dialog_Key, Blind_Key, Reward_Package_Key)
};

struct TutorialSTO : Table<TutorialSTO> {
  static constexpr std::string_view kName = "TutorialSTO";
  OrderedMap<std::string, TutorialInfo> TutorialInfoDic;
  RECORD_FIELDS(TutorialInfoDic)
};

class GuideTutorialUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GuideTutorialUI";
  WIDGETS(ButtonEnum, Button_Quest_Click, Get_Black_Wall)

  void OnInit();
  // Registers the button to highlight for this key. Does nothing if the key already has one.
  void OnSetScreenArea(SceneObject& element, std::string_view guideQuestKey);
  // If the key has no button, only darkens the screen, and any tap closes it.
  void OnOpenTutorialBoxUI(std::string_view guideQuestKey);
  void OnCloseUI();
  // Runs a row of TutorialSTO: the dialogue, the highlighted button, and the reward for pressing the button.
  void OnStartTutorial(std::string_view tutorialKey);

 private:
  Routine OnSetScreenAreaOn();
  void OnQuestButtonClick();
  void OnWallClick();

  OrderedMap<std::string, Handle<SceneObject>> TutorialAreaDic;
  Handle<SceneObject> framed_;
  std::string rewardPackKey_;
  RoutineHandle framing_;
};

}  // namespace Tessera
