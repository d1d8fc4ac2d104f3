#include "battle/units/speech_bubble.h"

#include <algorithm>

#include "battle/effects/object_entity.h"
#include "battle/show/figures.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/utf8.h"
#include "engine/view/renderers.h"

namespace Tessera {

DialogueUIComponent& DialogueUIComponent::Equip(SceneObject& object) {
  DialogueUIComponent& bubble = object.Add<DialogueUIComponent>();
  bubble.speech_ = &object.Add<SpeechRenderer>();
  bubble.speech_->Order = 1;
  object.SetActive(false);
  return bubble;
}

void DialogueUIComponent::OnShowDialogueBySkill(std::string_view talk) {
  isBehind_ = true;
  speech_->ToLeft = IsSpeakerSeenRight();
  Say(talk, 0, 3);
}
void DialogueUIComponent::OnShowDialogueByTalk(std::string_view talk) {
  isBehind_ = false;
  speech_->ToLeft = Object().WorldPosition().x > 0;  // towards the middle, where there is room
  Say(talk, .02, 2);
}

void DialogueUIComponent::OnUpdate(double seconds) {
  constexpr double kTurnSeconds = .15;
  if (!isBehind_) return;
  const double way = IsSpeakerSeenRight() - speech_->ToLeft, step = seconds / kTurnSeconds;
  speech_->ToLeft += std::clamp(way, -step, step);
}

bool DialogueUIComponent::IsSpeakerSeenRight() const {
  const ObjectEntity* speaker = Object().GetInParents<ObjectEntity>();
  return speaker && Figure::Of(*speaker).IsSeenRight();
}

void DialogueUIComponent::Say(std::string_view talk, double secondsALetter, double secondsAfter) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  constexpr double kPop = .16;
  speech_->Text = talk;
  SetActive(true);
  GameTweens().Start(*this, .3, 1, kPop, [this](double size) { Object().SetScale(size); },
                     {.ease = Ease::OutBack});
  RestartRoutine(talkHandle_, Speak(int(ToLetters(talk).size()), secondsALetter, secondsAfter), this);
}

Routine DialogueUIComponent::Speak(int letters, double secondsALetter, double secondsAfter) {
  constexpr int kLettersPerStep = 3;  // more than one, because each step needs a new picture
  speech_->Letters = secondsALetter > 0 ? 0 : letters;
  while (speech_->Letters < letters) {
    co_await Seconds(secondsALetter * kLettersPerStep);
    speech_->Letters += kLettersPerStep;
  }
  co_await Seconds(secondsAfter);
  OnCloseUI();
}

void DialogueUIComponent::OnCloseUI() {
  talkHandle_.Stop();
  GameTweens().Stop(*this);
  SetActive(false);
}

}  // namespace Tessera
