#include "account/profile_language.h"

#include "core/data/custom_log.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "services/playfab.h"

namespace Tessera {

namespace {

std::string CodeOf(std::string_view language) {
  constexpr std::pair<std::string_view, std::string_view> kCodes[] = {
      {"ChineseSimplified", "zh-Hans"},
      {"ChineseTraditional", "zh-Hant"},
      {"Japanese", "ja"},
      {"Korean", "ko"},
      {"Spanish", "es"},
  };
  for (const auto& [name, code] : kCodes)
    if (name == language) return std::string(code);
  return "en";
}

}  // namespace

void ServerUserLanguageSetSystem::OnSetProfileLanguage() {
  OnSetOtherLanguage(RunData<GetDataRealTime>().LanguageUse);
}

void ServerUserLanguageSetSystem::OnSetOtherLanguage(std::string_view language) {
  IsComplete = IsFailed = false;
  PlayFab().SetProfileLanguage(CodeOf(language), [this](const Answer<Accepted>& answer) {
    IsComplete = answer.IsDone();
    IsFailed = !IsComplete;
    if (IsFailed)
      CustomLog::DevelopWarning("Something went wrong with your API call. Here's some debug information:" +
                                answer.error.Report);
  });
}

}  // namespace Tessera
