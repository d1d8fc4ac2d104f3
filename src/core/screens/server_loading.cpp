#include "core/screens/server_loading.h"

namespace Tessera {

void ServerLoadingUIManager::OnOpenUI(std::string_view message) {
  angle_ = 0;
  TextUIDic[TextEnum::Set_Loading_Text].Set(message);
  Object().SetActive(true);
}

void ServerLoadingUIManager::OnCloseUI() {
  Object().SetActive(false);
}

void ServerLoadingUIManager::OnUpdate(double) {
  constexpr int kDegreesEachFrame = 3;
  angle_ = angle_ + kDegreesEachFrame > 360 ? 0 : angle_ + kDegreesEachFrame;
  ImageUIic[ImageEnum::Set_Loading_Icon].Object().SetRotation(angle_);
}

}  // namespace Tessera
