#include "core/text/get_word.h"

#include "core/numbers/number_system.h"
#include "core/text/language_system.h"
#include "items/item_info.h"
#include "stats/stat_texts.h"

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

std::string ItemName(std::string_view itemKey) {
  return ItemDataInfoSystem::GetItemName(itemKey);
}

std::string UnitValue(StatEnum statType, double value) {
  return StatUnitSystem::GetStatValueAddUnitNumber(statType, value);
}

}  // namespace Tessera::GetWord
