#include "game/start/loading_screen.h"

#include <cmath>
#include <string>

#include "account/app.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/rolling_gauge.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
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
  AnimateGauge(ImageUIic[ImageEnum::Set_Loading_Gauge], fillAmount, 1);
  TextUIDic[TextEnum::Set_Loading_Count].Set(std::to_string(std::lround(fillAmount * 100)) + "%");
}

void LoadingUIManager::OnSetGaugeText(std::string_view langKey) {
  TextUIDic[TextEnum::Set_Patch_Step].Set(GetWord::Key(langKey));
}

void LoadingUIManager::OnSetVersion() {
  TextUIDic[TextEnum::Set_Version].Set("v." + std::string(AppSystem::kVersion));
}

void MainUISettingComponent::OnStart() {
  StartRoutine(ShowLogo(), *this);
}

Routine MainUISettingComponent::ShowLogo() {
  for (const std::string_view logo : WidgetNames(ImageEnum())) ImageUIic[logo].Object().SetActive(false);
  const std::string& language = RunData<GetDataRealTime>().LanguageUse;
  co_await Until([&language] { return !language.empty(); });
  using enum ImageEnum;
  const ImageEnum logo = language == "Korean"               ? Set_logo_Image_Korean
                         : language == "ChineseTraditional" ? Set_logo_Image_Taiwan
                         : language == "Japanese"           ? Set_logo_Image_Japanese
                                                            : Set_logo_Image_English;
  ImageUIic[logo].Object().SetActive(true);
}

}  // namespace Tessera
