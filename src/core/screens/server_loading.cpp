#include "core/screens/server_loading.h"

#include <algorithm>

#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"

namespace Tessera {

namespace {
struct ScreenWait {
  bool isRunning = false;  // true while the loading screen of a ServerWait is open
};
}  // namespace

void ServerLoadingUIManager::OnOpenUI(std::string_view message) {
  if (Screen<NoticePopupUIManager>().IsFatal()) return;
  OnCloseUI();
  angle_ = frames_ = 0;
  TextUIDic[TextEnum::Set_Loading_Text].Set(message);
  Object().SetOpacity(0);
  SetActive(true);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnAddStack(
      Action(this, &ServerLoadingUIManager::OnBackKey));
}

void ServerLoadingUIManager::OnCloseUI() {
  RunData<ScreenWait>().isRunning = false;
  SetActive(false);
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnRemoveStack(
      Action(this, &ServerLoadingUIManager::OnBackKey));
}

void ServerLoadingUIManager::OnUpdate(double) {
  constexpr int kDegreesEachFrame = 3, kFramesUnseen = 10, kFramesFading = 5;
  Object().SetOpacity(std::clamp(double(++frames_ - kFramesUnseen) / kFramesFading, 0., 1.));
  angle_ = angle_ + kDegreesEachFrame > 360 ? 0 : angle_ + kDegreesEachFrame;
  ImageUIic[ImageEnum::Set_Loading_Icon].Object().SetRotation(angle_);
}

void ServerWait::Start(Routine routine, const Tracked& owner, std::string_view textKey) {
  Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key(textKey));
  RunData<ScreenWait>().isRunning = true;
  RestartRoutine(handle_, std::move(routine), &owner);
}

bool ServerWait::IsAnyRunning() {
  return RunData<ScreenWait>().isRunning;
}

void ServerWait::Stop() {
  if (!handle_.IsRunning()) return;
  handle_.Stop();
  Screen<ServerLoadingUIManager>().OnCloseUI();
}

}  // namespace Tessera
