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
  // Stays for three seconds, behind whoever casts: before him his numbers rise.
  void OnShowDialogueBySkill(std::string_view talk);
  // Letter by letter, and two seconds more.
  void OnShowDialogueByTalk(std::string_view talk);
  void OnCloseUI();

  void OnReturnToPool() override { OnCloseUI(); }
  void OnUpdate(double seconds) override;

  // Equips an object below a unit.
  static DialogueUIComponent& Equip(SceneObject& object);

 private:
  bool IsSpeakerSeenRight() const;
  void Say(std::string_view talk, double secondsALetter, double secondsAfter);
  Routine Speak(int letters, double secondsALetter, double secondsAfter);

  SpeechRenderer* speech_ = nullptr;
  bool isBehind_ = false;
  RoutineHandle talkHandle_;
};

}  // namespace Tessera
