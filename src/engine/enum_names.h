// Enumerations whose values are also known by name: in tables, in saved texts, in names on the back end.
//
//   NAMED_ENUM(LeaderboardEnum, None, Arena, Stage)
//   EnumName(LeaderboardEnum::Arena);                // "Arena"
//   EnumFromName<LeaderboardEnum>("Stage");          // nothing when no value has the name
//
// The values count from 0. JSON takes them by number or by name and writes numbers.
#pragma once

#include <array>
#include <optional>
#include <string_view>

#include "engine/record.h"

#define TESSERA_ENUM_NAME(name) std::string_view(#name),
#define NAMED_ENUM(Name, ...)                                                 \
  enum class Name : int { __VA_ARGS__ };                                      \
  constexpr auto NamesOfEnum(Name) {                                          \
    return std::to_array({TESSERA_FOR_EACH(TESSERA_ENUM_NAME, __VA_ARGS__)}); \
  }

namespace Tessera {

template <class T>
concept NamedEnum = requires(T value) {
  NamesOfEnum(value);
};

template <NamedEnum T>
inline constexpr auto kEnumNames = NamesOfEnum(T());

template <NamedEnum T>
constexpr int EnumCount() {
  return int(kEnumNames<T>.size());
}

// Empty for a number that is no value.
template <NamedEnum T>
constexpr std::string_view EnumName(T value) {
  const auto index = size_t(value);
  return index < kEnumNames<T>.size() ? kEnumNames<T>[index] : std::string_view();
}

template <NamedEnum T>
constexpr std::optional<T> EnumFromName(std::string_view name) {
  for (int i = 0; i < EnumCount<T>(); ++i)
    if (kEnumNames<T>[size_t(i)] == name) return T(i);
  return std::nullopt;
}

}  // namespace Tessera
