#include "game/start/loading_screen.h"

#include <cmath>
#include <string>

#include "account/app.h"
#include "core/screens/rolling_gauge.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"

namespace Tessera {

void LoadingUIManager::OnInit() {
  SetActive(false);
  ImageUIic[ImageEnum::Set_Loading_Gauge].SetFill(0);
}

void LoadingUIManager::OnOpenUI() {
  SetActive(true);
}

void LoadingUIManager::OnSetGaugeAmountFill(double fillAmount) {
  RollGauge(ImageUIic[ImageEnum::Set_Loading_Gauge], fillAmount, 1);
  TextUIDic[TextEnum::Set_Loading_Count].Set(std::to_string(std::lround(fillAmount * 100)) + "%");
}

void LoadingUIManager::OnShowProgress(bool isShown) {
  WindowUIDic[WindowEnum::Window_Progress].SetActive(isShown);
}

void LoadingUIManager::OnSetGaugeText(std::string_view langKey) {
  TextUIDic[TextEnum::Set_Patch_Step].Set(GetWord::Key(langKey));
}

void LoadingUIManager::OnSetVersion() {
  TextUIDic[TextEnum::Set_Version].Set("v." + std::string(AppSystem::kVersion));
}

}  // namespace Tessera
