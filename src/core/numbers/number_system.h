// Large numbers in a few characters: 12,345 is "12.345K".
#pragma once

#include <cstdint>
#include <string>

namespace Tessera {

// "14476/12000", "14.476K/12000", "14.476K/12K", "14.5K/12K".
enum class HeldForm { Digits, ShortHeld, Short, ShortNoDot };

namespace NumberSystem {
// Up to three decimals, cut off; `isNoDot` gives one, rounded. Below 10,000 the whole number, and nothing
// at all for a fraction that rounds to 0. What is too large for the last unit shows as the most it can
// tell.
std::string GetPowerTypeToString(double number, bool isNoDot);
// What one has and what one needs.
std::string HeldOfNeeded(int64_t held, int64_t needed, HeldForm form);
// The whole number with its thousands parted: "1,234,567"; 0 is empty.
std::string Grouped(double number);
// The same with at most so many decimals: "1,234.5".
std::string Decimal(double value, int mostDecimals);
}  // namespace NumberSystem

}  // namespace Tessera
