#include "core/text/get_word.h"

#include "core/numbers/number_system.h"
#include "core/text/language_system.h"

namespace Tessera::GetWord {

std::string Key(std::string_view key) {
  return IsBlank(key) ? "" : LanguageSystem::GetText(key);
}

std::string Key(std::string_view key, const std::vector<std::string>& replaceTexts) {
  return IsBlank(key) ? "" : LanguageSystem::GetFormatText(key, replaceTexts);
}

std::string ShortNumber(double number) {
  return NumberSystem::GetPowerTypeToString(number, false);
}

std::string ShortNumberNoDot(double number) {
  return NumberSystem::GetPowerTypeToString(number, true);
}

}  // namespace Tessera::GetWord
