// Evaluates the formulas of tables, such as 12 * 1.35 ^ tier.
#pragma once

#include <map>
#include <stdexcept>
#include <string>
#include <string_view>
#include <variant>

namespace Tessera::Content {

using Value = std::variant<double, std::string>;
using Names = std::map<std::string, Value, std::less<>>;

// If the formula is wrong, throws a std::runtime_error that says why.
Value Evaluate(std::string_view formula, const Names& names);
double EvaluateNumber(std::string_view formula, const Names& names);

// Writes whole numbers below 9e18 in full, and all others with up to 12 significant digits.
std::string NumberText(double number);

}  // namespace Tessera::Content
