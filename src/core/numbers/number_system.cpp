#include "core/numbers/number_system.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <sstream>
#include <vector>

#include "core/text/get_word.h"

namespace Tessera {

namespace {

// Returns the units of large numbers, such as "K". They are read only once, because the language doesn't
// change during a run.
const std::vector<std::string>& Units() {
  static std::vector<std::string> units;
  if (!units.empty()) return units;
  std::istringstream text(GetWord::Key("Lang_Number_Unit_Array"));
  for (std::string unit; std::getline(text, unit, ',');) units.push_back(unit);
  return units;
}

// Shows the number in the largest unit that fits. Cuts it off after three decimals, then rounds it to a
// multiple of `step` thousandths.
std::string WithUnit(double number, int step) {
  const size_t lastUnit = std::max<size_t>(Units().size(), 2) - 1;
  double thousandths = std::trunc(number);
  size_t unit = 1;
  for (; thousandths >= 1e6 && unit < lastUnit; ++unit) thousandths = std::trunc(thousandths / 1000);
  const int digits = (int(std::min(thousandths, 999'999.)) + step / 2) / step * step;

  std::string text = std::to_string(digits / 1000);
  if (const int fraction = digits % 1000) {
    text += "." + std::to_string(1000 + fraction).substr(1);
    text.erase(text.find_last_not_of('0') + 1);
  }
  return unit < Units().size() ? text + Units()[unit] : text;
}

}  // namespace

std::string NumberSystem::Grouped(double number) {
  constexpr double kMost = 1e18;
  const auto whole = int64_t(std::round(std::clamp(number, -kMost, kMost)));
  if (whole == 0) return "";
  std::string text = std::to_string(whole);
  const size_t first = whole < 0 ? 1 : 0;
  for (size_t at = text.size(); at > first + 3;) text.insert(at -= 3, ",");
  return text;
}

std::string NumberSystem::Decimal(double value, int mostDecimals) {
  char digits[400];
  std::snprintf(digits, sizeof digits, "%.*f", mostDecimals, std::isfinite(value) ? value : 0);
  std::string text = digits;
  const size_t point = text.find('.');
  if (point != std::string::npos) {
    text.erase(text.find_last_not_of('0') + 1);
    if (text.size() == point + 1) text.pop_back();
  }
  const size_t firstDigit = text[0] == '-';
  for (size_t at = std::min(point, text.size()); at > firstDigit + 3;) text.insert(at -= 3, 1, ',');
  return text == "-0" ? "0" : text;
}

std::string NumberSystem::GetPowerTypeToString(double number, bool isNoDot) {
  if (number == 0 || std::isnan(number)) return "0";
  if (number < 10'000) return Grouped(number);
  return isNoDot ? WithUnit(number, 100) : WithUnit(number, 1);
}

std::string NumberSystem::HeldOfNeeded(int64_t held, int64_t needed, HeldForm form) {
  const auto text = [form](int64_t amount, bool isInDigits) {
    return isInDigits ? std::to_string(amount)
                      : GetPowerTypeToString(double(amount), form == HeldForm::ShortNoDot);
  };
  return text(held, form == HeldForm::Digits) + "/" +
         text(needed, form == HeldForm::Digits || form == HeldForm::ShortHeld);
}

}  // namespace Tessera
