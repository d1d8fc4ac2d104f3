#include "quests/open_notice.h"

#include "core/screens/key_texts.h"
#include "core/sound/sound_manager.h"
#include "engine/clock.h"
#include "engine/scene_object.h"

namespace Tessera {

void OpenNoticeUIManager::OnInit() {
  SetKeyTexts(*this);
}

void OpenNoticeUIManager::OnOpenUI(std::string_view name) {
  queue_.emplace_back(name);
  if (!showHandle_.IsRunning()) RestartRoutine(showHandle_, ShowQueue(), this);
}

Routine OpenNoticeUIManager::ShowQueue() {
  constexpr double kSecondsEach = 3;
  Object().SetVeiled(true);
  SetActive(true);
  for (;;) {
    co_await Until([this] { return queue_.empty() || !Object().IsVeiled(); });
    if (queue_.empty()) break;
    TextUIDic[TextEnum::Set_Notice].Set(queue_.front());
    queue_.pop_front();
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Unlock");
    for (double seen = 0; seen < kSecondsEach; co_await NextFrame())
      if (!Object().IsVeiled()) seen += GameClock().FrameSeconds();
  }
  OnCloseUI();
}

}  // namespace Tessera
