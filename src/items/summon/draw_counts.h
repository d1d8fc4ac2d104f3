// Prices and levels of the summon pools. A pool's level rises with the number of items that the player has
// drawn from it. Also counts and limits the free draws for watching advertisements.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/summon/draw_records.h"
#include "items/summon/gacha_table.h"

namespace Tessera {

// The three sizes of a draw.
NAMED_ENUM(GachaCountEnum, Type1, Type2, Type3)

// `gachaKey` is the key of a pool in ItemGachaSTO::InfoDic. An unknown key is reported and has a count of 0.
namespace ItemGachaSystem {
GachaEnum GetGachaType(std::string_view gachaKey);
bool IsArtifact(std::string_view gachaKey);
const ItemGachaInfo& GetGachaInfo(std::string_view gachaKey);

int GetGachaCount(std::string_view gachaKey);
void OnSetGachaCount(std::string_view gachaKey, int count);  // adds to the count
int GetGachaLevel(std::string_view gachaKey);
const ItemGachaRateData* GetCurrentGachaRateData(std::string_view gachaKey);

int GetSTOTypeCount(std::string_view gachaKey, GachaCountEnum size);
int64_t GetGachaNeedAmount(std::string_view gachaKey, GachaCountEnum size);
}  // namespace ItemGachaSystem

// Free draws for watching advertisements, timed by the device's clock. A new day resets their limits.
namespace ItemGachaAdCountSystem {
double GetAdGachaDelayTime(std::string_view gachaKey);  // seconds until the next draw; may be negative
bool IsAdGachaDailyLimitOverTrue(std::string_view gachaKey);
std::string GetDailyLimitCountText(std::string_view gachaKey);
void OnAddWaitTime(std::string_view gachaKey);
}  // namespace ItemGachaAdCountSystem

void ResetDailyDraws();

}  // namespace Tessera
