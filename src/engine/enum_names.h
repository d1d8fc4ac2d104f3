// Enumerations whose values also have names, for example for tables.
//
//   NAMED_ENUM(LeaderboardEnum, None, Arena, ...)
//   EnumName(LeaderboardEnum::Arena);                // "Arena"
//   EnumFromName<LeaderboardEnum>("Stage");          // std::nullopt if no value has this name
//
// The values count from 0. JSON is written with these numbers. When it is read, a value may also be a name,
// but the key of a dictionary may not.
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

// Empty if the enumeration has no such value.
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
