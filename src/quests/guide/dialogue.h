// Dialogue with the game's characters. Each tap shows the next line. The guide explains goals while the fight
// continues. The fight of a story episode begins only after its dialogue.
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
// Replaces "{Name}" with the player's name.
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
  // `talkEndAction` runs after the last line or when the player skips the rest. It doesn't run if other code
  // closes the screen.
  void OnOpenStoryUI(std::vector<std::string> dialogueList, Action talkEndAction);
  void OnOpenGuideUI(std::vector<std::string> dialogueKeyList, Action talkEndAction);
  void OnCloseUI();
  void OnCloseStoryUI();  // doesn't close the guide's dialogue

 private:
  void Open(std::vector<std::string> lines, Action endAction, bool isStory);
  Routine PlayGuideDialogue();
  void ShowNextTalk();
  void PreloadPortrait(size_t line);
  void ShowInTalkWindow(const DialogueInfo& line);
  void ShowInGuideWindow(const DialogueInfo& line);
  void Type(Text& label, const std::string& talk);
  void OnNextButtonClick();
  void OnSkipButtonClick();
  void End();

  std::vector<std::string> lines_;  // remaining lines; the first one is on screen
  bool isStory_ = false;
  Action endAction_;
  RoutineHandle guideHandle_;
};

}  // namespace Tessera
