// Blessings: an advertisement raises a stat for a limited time, a few times a day. The time runs only while
// the game runs. With the advertisement pass, all blessings are always active.
#pragma once

#include <string_view>

#include "stats/buff_records.h"
#include "stats/buff_table.h"

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view MainBuff = "MainBuff";
}  // namespace StatDicEnum

namespace BuffDataInfoSystem {
// Returns nullptr if the player's document doesn't contain the key.
BuffData* GetBuffData(std::string_view buffKey);
// Reports an unknown key and returns an empty row for it.
const BuffInfo& GetBuffInfo(std::string_view buffKey);
}  // namespace BuffDataInfoSystem

namespace BuffCheckSystem {
// Whether all blessings are always active, because the player has the advertisement pass.
bool IsAlwaysOn();
bool IsUseBuff(std::string_view buffKey);
}  // namespace BuffCheckSystem

namespace BuffPlayDataSystem {
bool IsOverDailyLimit(std::string_view buffKey);
}  // namespace BuffPlayDataSystem

namespace BuffStartSystem {
// Starts all blessings if the player has the advertisement pass. Otherwise continues those that were running
// when the game was last closed.
void OnStartAllBuff();
void OnStartBuff(std::string_view buffKey);
// Call this after an advertisement has been watched. Does nothing if the blessing is already running.
void OnSetAddPlayItemBuff(std::string_view buffKey);
void OnCheckAdPassThenAutoBuff();
void OnStopBuff();
}  // namespace BuffStartSystem

// Resets the daily limits of blessings and hidden gifts.
void ResetDailyBuffs();

}  // namespace Tessera
