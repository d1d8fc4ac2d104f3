// The pools of the summons: how often the player has drawn from each, the level that this makes, what a draw
// costs, and how often one is to be had for an advertisement.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "items/summon/draw_records.h"
#include "items/summon/gacha_table.h"

namespace Tessera {

// The three sizes of a draw.
NAMED_ENUM(GachaCountEnum, Type1, Type2, Type3)

// Pools go by their keys in the table. An unknown one is reported and counts nothing.
namespace ItemGachaSystem {
GachaEnum GetGachaType(std::string_view gachaKey);
bool IsArtifact(std::string_view gachaKey);
const ItemGachaInfo& GetGachaInfo(std::string_view gachaKey);

int GetGachaCount(std::string_view gachaKey);
void OnSetGachaCount(std::string_view gachaKey, int count);  // adds
int GetGachaLevel(std::string_view gachaKey);
const ItemGachaRateData* GetCurrentGachaRateData(std::string_view gachaKey);

int GetSTOTypeCount(std::string_view gachaKey, GachaCountEnum size);
int64_t GetGachaNeedAmount(std::string_view gachaKey, GachaCountEnum size);
}  // namespace ItemGachaSystem

// By the device's clock. A new day gives all of them anew.
namespace ItemGachaAdCountSystem {
double GetAdGachaDelayTime(std::string_view gachaKey);  // seconds until the next one
bool IsAdGachaDailyLimitOverTrue(std::string_view gachaKey);
std::string GetDailyLimitCountText(std::string_view gachaKey);
void OnAddWaitTime(std::string_view gachaKey);
}  // namespace ItemGachaAdCountSystem

void ResetDailyDraws();

}  // namespace Tessera
