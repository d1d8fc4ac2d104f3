#include "formula.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <vector>

namespace Tessera::Content {

namespace {

[[noreturn]] void Fail(const std::string& message) {
  throw std::runtime_error(message);
}

double Number(const Value& value) {
  if (const double* number = std::get_if<double>(&value)) return *number;
  Fail("\"" + std::get<std::string>(value) + "\" isn't a number");
}

// Rounds to `digits` significant digits, so that amounts and damage values are easy to read.
double Nice(double number, double digits) {
  if (number == 0) return 0;
  const double step = std::pow(10, std::floor(std::log10(std::fabs(number))) + 1 - digits);
  return std::round(number / step) * step;
}

struct Function {
  std::string_view name;
  size_t fewest, most;
  Value (*call)(const std::vector<Value>&);
};
using Arguments = const std::vector<Value>&;
constexpr size_t kAny = 1000;
constexpr Function kFunctions[] = {
    {"round", 1, 1, [](Arguments a) -> Value { return std::round(Number(a[0])); }},
    {"floor", 1, 1, [](Arguments a) -> Value { return std::floor(Number(a[0])); }},
    {"ceil", 1, 1, [](Arguments a) -> Value { return std::ceil(Number(a[0])); }},
    {"sqrt", 1, 1, [](Arguments a) -> Value { return std::sqrt(Number(a[0])); }},
    {"min", 2, 2, [](Arguments a) -> Value { return std::min(Number(a[0]), Number(a[1])); }},
    {"max", 2, 2, [](Arguments a) -> Value { return std::max(Number(a[0]), Number(a[1])); }},
    {"nice", 1, 2, [](Arguments a) -> Value { return Nice(Number(a[0]), a.size() > 1 ? Number(a[1]) : 2); }},
    {"if", 3, 3, [](Arguments a) -> Value { return Number(a[0]) != 0 ? a[1] : a[2]; }},
    {"pick", 2, kAny,
     [](Arguments a) -> Value {
       const double index = Number(a[0]);
       if (index < 1 || index >= double(a.size())) Fail("pick() has no entry " + NumberText(index));
       return a[size_t(index)];
     }},
};

class Parser {
 public:
  Parser(std::string_view text, const Names& names) : rest_(text), names_(names) {}

  Value Whole() {
    Value value = Comparison();
    SkipBlanks();
    if (!rest_.empty()) Fail("unexpected \"" + std::string(rest_) + "\"");
    return value;
  }

 private:
  Value Comparison() {
    Value left = Sum();
    for (std::string_view sign : {"<=", ">=", "==", "!=", "<", ">"}) {
      if (!Take(sign)) continue;
      const Value right = Sum();
      if (sign == "==") return double(left == right);
      if (sign == "!=") return double(left != right);
      const double a = Number(left), b = Number(right);
      return double(sign == "<=" ? a <= b : sign == ">=" ? a >= b : sign == "<" ? a < b : a > b);
    }
    return left;
  }
  Value Sum() {
    Value value = Product();
    for (;;) {
      if (Take("+"))
        value = Number(value) + Number(Product());
      else if (Take("-"))
        value = Number(value) - Number(Product());
      else
        return value;
    }
  }
  Value Product() {
    Value value = Signed();
    for (;;) {
      if (Take("*"))
        value = Number(value) * Number(Signed());
      else if (Take("/"))
        value = Number(value) / Number(Signed());
      else if (Take("%"))
        value = std::fmod(Number(value), Number(Signed()));
      else
        return value;
    }
  }
  Value Signed() { return Take("-") ? Value(-Number(Signed())) : Power(); }
  Value Power() {
    Value base = Single();
    return Take("^") ? Value(std::pow(Number(base), Number(Signed()))) : base;
  }
  Value Single() {
    if (Take("(")) {
      Value value = Comparison();
      Expect(")");
      return value;
    }
    if (Take("'")) {
      const size_t end = rest_.find('\'');
      if (end == std::string_view::npos) Fail("the closing ' of a text is missing");
      std::string text(rest_.substr(0, end));
      rest_.remove_prefix(end + 1);
      return text;
    }
    SkipBlanks();
    if (!rest_.empty() && (std::isdigit(rest_[0]) || rest_[0] == '.')) {
      const std::string digits(rest_);
      char* end = nullptr;
      const double number = std::strtod(digits.c_str(), &end);
      rest_.remove_prefix(size_t(end - digits.c_str()));
      return number;
    }
    const std::string name = TakeName();
    if (name.empty())
      Fail(rest_.empty() ? "a value is missing at the end"
                         : "a value is missing before \"" + std::string(rest_) + "\"");
    if (Take("(")) return Call(name);
    const auto found = names_.find(name);
    if (found == names_.end()) Fail("unknown name \"" + name + "\"");
    return found->second;
  }
  Value Call(const std::string& name) {
    const auto* function = std::find_if(std::begin(kFunctions), std::end(kFunctions),
                                        [&](const Function& each) { return each.name == name; });
    if (function == std::end(kFunctions)) Fail("there is no function \"" + name + "\"");
    std::vector<Value> arguments;
    do arguments.push_back(Comparison());
    while (Take(","));
    Expect(")");
    if (arguments.size() < function->fewest || arguments.size() > function->most)
      Fail("wrong number of values for \"" + name + "\": " + std::to_string(arguments.size()));
    return function->call(arguments);
  }

  void SkipBlanks() {
    while (!rest_.empty() && rest_[0] == ' ') rest_.remove_prefix(1);
  }
  bool Take(std::string_view sign) {
    SkipBlanks();
    if (!rest_.starts_with(sign)) return false;
    rest_.remove_prefix(sign.size());
    return true;
  }
  void Expect(std::string_view sign) {
    if (!Take(sign)) Fail("\"" + std::string(sign) + "\" is missing");
  }
  std::string TakeName() {
    size_t length = 0;
    while (length < rest_.size() && (std::isalnum(static_cast<unsigned char>(rest_[length])) ||
                                     rest_[length] == '_' || rest_[length] == '.'))
      ++length;
    std::string name(rest_.substr(0, length));
    rest_.remove_prefix(length);
    return name;
  }

  std::string_view rest_;
  const Names& names_;
};

}  // namespace

Value Evaluate(std::string_view formula, const Names& names) {
  Value value = Parser(formula, names).Whole();
  if (const double* number = std::get_if<double>(&value); number && !std::isfinite(*number))
    Fail("\"" + std::string(formula) + "\" has no finite result");
  return value;
}

double EvaluateNumber(std::string_view formula, const Names& names) {
  return Number(Evaluate(formula, names));
}

std::string NumberText(double number) {
  constexpr double kMaxDigits = 9e18;
  char text[64];
  const bool isWhole = number == std::trunc(number) && std::fabs(number) < kMaxDigits;
  std::snprintf(text, sizeof text, isWhole ? "%.0f" : "%.12g", number);
  return text;
}

}  // namespace Tessera::Content
