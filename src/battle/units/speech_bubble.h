// What a unit says, in a bubble over its head: the name of the skill that it casts, or a line of somebody in
// the town. A new line takes the place of the one before; nobody speaks while the screen is off to save
// power.
#pragma once

#include <string_view>

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class SpeechRenderer;

class DialogueUIComponent : public Component {
 public:
  // Stays for three seconds.
  void OnShowDialogueBySkill(std::string_view talk, bool isToLeft = false);
  // Letter by letter, and two seconds more.
  void OnShowDialogueByTalk(std::string_view talk);
  void OnCloseUI();

  void OnReturnToPool() override { OnCloseUI(); }

  // Equips an object below a unit.
  static DialogueUIComponent& Equip(SceneObject& object);

 private:
  void Say(std::string_view talk, double secondsALetter, double secondsAfter);
  Routine Speak(int letters, double secondsALetter, double secondsAfter);

  SpeechRenderer* speech_ = nullptr;
  RoutineHandle talkHandle_;
};

}  // namespace Tessera
