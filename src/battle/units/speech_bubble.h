// The speech bubble over a unit's head. It shows the name of a skill that the unit casts, or a line of a
// townsperson. A new text replaces the previous one. In power-save mode no new text appears.
#pragma once

#include <string_view>

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class SpeechRenderer;

class DialogueUIComponent : public Component {
 public:
  // Shows the text for three seconds, behind the caster's back: damage numbers rise in front of him.
  void OnShowDialogueBySkill(std::string_view talk);
  // Reveals the text a few letters at a time, and then keeps it for two more seconds.
  void OnShowDialogueByTalk(std::string_view talk);
  void OnCloseUI();

  void OnReturnToPool() override { OnCloseUI(); }
  void OnUpdate(double seconds) override;

  // Turns `object`, a child of a unit, into its speech bubble.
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
