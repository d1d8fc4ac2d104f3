// Formats numbers for the player, large ones in a few characters: 12,345 is "12.345K".
#pragma once

#include <cstdint>
#include <string>

namespace Tessera {

// 14,476 of 12,000 in each form, in this order: "14476/12000", "14.476K/12000", "14.476K/12K", "14.5K/12K".
enum class HeldForm { Digits, ShortHeld, Short, ShortNoDot };

namespace NumberSystem {
// Shows up to three decimals and cuts off the rest. With `isNoDot`, rounds to one decimal. Numbers below
// 10,000 are shown as whole numbers; a fraction that rounds to 0 gives an empty text. Numbers too large for
// the last unit are shown as the largest value of that unit.
std::string GetPowerTypeToString(double number, bool isNoDot);
// The held and the needed amount, such as "14.5K/12K".
std::string HeldOfNeeded(int64_t held, int64_t needed, HeldForm form);
// The rounded number with thousands separators: "1,234,567". Empty if it rounds to 0.
std::string Grouped(double number);
// The number with thousands separators and at most `mostDecimals` decimals: "1,234.5".
std::string Decimal(double value, int mostDecimals);
}  // namespace NumberSystem

}  // namespace Tessera
