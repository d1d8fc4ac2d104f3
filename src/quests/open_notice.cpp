#include "quests/open_notice.h"

#include "core/screens/key_texts.h"
#include "core/sound/sound_manager.h"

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
  SetActive(true);
  while (!queue_.empty()) {
    TextUIDic[TextEnum::Set_Notice].Set(queue_.front());
    queue_.pop_front();
    SoundManager::GetInstance().PlaySys.OnEffectSoundPlay("Sound_Unlock");
    co_await Seconds(kSecondsEach);
  }
  OnCloseUI();
}

}  // namespace Tessera
