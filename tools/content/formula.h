// The small formulas of tables: 12 * 1.35 ^ tier.
#pragma once

#include <map>
#include <stdexcept>
#include <string>
#include <string_view>
#include <variant>

namespace Tessera::Content {

using Value = std::variant<double, std::string>;
using Names = std::map<std::string, Value, std::less<>>;

// Throws std::runtime_error that says what is wrong.
Value Evaluate(std::string_view formula, const Names& names);
double EvaluateNumber(std::string_view formula, const Names& names);

// Whole numbers without a fraction, others with up to 12 digits.
std::string NumberText(double number);

}  // namespace Tessera::Content
