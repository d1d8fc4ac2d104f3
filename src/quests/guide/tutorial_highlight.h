// Darkens everything but one button, which alone can be tapped then. Buttons are made known once, under the
// key of the goal that needs them:
//
//   GuideTutorialUIManager& tutorial = Screen<GuideTutorialUIManager>();
//   tutorial.OnSetScreenArea(button.Object(), "Guide_1");
//   tutorial.OnOpenTutorialBoxUI("Guide_1");
//
// The guide's goals get by with a pointer, so nothing opens this yet.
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
  std::string Dialog_Key;  // what is said first
  std::string Blind_Key;   // the button's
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
  // A key keeps the first element that it was given.
  void OnSetScreenArea(SceneObject& element, std::string_view guideQuestKey);
  // A key without an element only darkens; then any tap ends it.
  void OnOpenTutorialBoxUI(std::string_view guideQuestKey);
  void OnCloseUI();
  // A step of the table: the talk, the button, and the reward for pressing it.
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
