// Blessings: stats that an advertisement raises for a while, a few times a day. Who holds the advertisement
// pass has them all, for good. Their time runs only while the game does.
#pragma once

#include <string_view>

#include "stats/buff_records.h"
#include "stats/buff_table.h"

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view MainBuff = "MainBuff";
}  // namespace StatDicEnum

namespace BuffDataInfoSystem {
// nullptr for a key that the player's document lacks.
BuffData* GetBuffData(std::string_view buffKey);
// An empty row and a report for an unknown key.
const BuffInfo& GetBuffInfo(std::string_view buffKey);
}  // namespace BuffDataInfoSystem

namespace BuffCheckSystem {
// For who holds the advertisement pass.
bool IsAlwaysOn();
bool IsUseBuff(std::string_view buffKey);
}  // namespace BuffCheckSystem

namespace BuffPlayDataSystem {
bool IsOverDailyLimit(std::string_view buffKey);
}  // namespace BuffPlayDataSystem

namespace BuffStartSystem {
// Goes on with those that were running when the game was last closed.
void OnStartAllBuff();
void OnStartBuff(std::string_view buffKey);
// Once its advertisement has been watched. Nothing while it runs already.
void OnSetAddPlayItemBuff(std::string_view buffKey);
void OnCheckAdPassThenAutoBuff();
void OnStopBuff();
}  // namespace BuffStartSystem

// What blessings and hidden gifts give only so often a day.
void ResetDailyBuffs();

}  // namespace Tessera
