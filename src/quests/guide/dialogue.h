// People of the road who speak, a tap for each line. Over the fight the guide explains a goal, and whatever
// is played goes on; in the story they talk with each other, and everything else waits.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/action.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

struct DialogueInfo;

namespace SpecialTextConvertUISystem {
// "{Name}" is the player's own.
std::string GetSpecialStringReplace(std::string description);
}  // namespace SpecialTextConvertUISystem

class DialogueUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "DialogueUI";
  WIDGETS(ButtonEnum, Button_Next, Button_Guide_Next, Button_Skip)
  WIDGETS(TextEnum, Set_Talk, Set_Avatar_Name, Set_Lang_Dialogue_UI_Button_Skip, Set_Guide_Talk)
  WIDGETS(ImageEnum, Set_Avatar_Image, Set_Guide_Profile, Set_Next_Face)
  WIDGETS(WindowEnum, Window_Talk, Window_Guide, Window_Above_Sheet)

  void OnInit();
  // `talkEndAction` runs after the last line or when the player skips the rest, and not when the screen is
  // closed by somebody else.
  void OnOpenStoryUI(std::vector<std::string> dialogueList, Action talkEndAction);
  void OnOpenGuideUI(std::vector<std::string> dialogueKeyList, Action talkEndAction);
  void OnCloseUI();
  void OnCloseStoryUI();  // leaves what the guide says

 private:
  void Open(std::vector<std::string> lines, Action endAction, bool isStory);
  Routine SpeakOverFight();
  void ShowNextTalk();
  void ReadFaceAhead(size_t line);
  void ShowInTalkWindow(const DialogueInfo& line);
  void ShowInGuideWindow(const DialogueInfo& line);
  void Type(Text& label, const std::string& talk);
  void OnNextButtonClick();
  void OnSkipButtonClick();
  void End();

  std::vector<std::string> lines_;  // still to be heard; the first one is being said
  bool isStory_ = false;
  Action endAction_;
  RoutineHandle guideHandle_;
};

}  // namespace Tessera
