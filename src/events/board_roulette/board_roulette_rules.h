// The board of a festival: each play wins one of the slots that are left, and an empty board is filled again.
// What was won stays won when the game ends.
#pragma once

#include <string>
#include <string_view>

#include "events/roulette/roulette_table.h"

namespace Tessera {

namespace BoardRouletteCheckSystem {
bool IsPlayEvent();
bool IsPlayEnd();  // nothing is left on the board
}  // namespace BoardRouletteCheckSystem

namespace BoardRouletteDataInfoSystem {
// The one that runs; nullptr and blank when none does.
const BoardRouletteInfo* GetCurrentBoardRouletteInfo();
std::string GetCurrentBoardRouletteInfoKey();
const BoardRouletteRewardInfo* GetRewardItemInfo(std::string_view key);
}  // namespace BoardRouletteDataInfoSystem

namespace BoardRoulettePlayGetSystem {
// Blank when the board belongs to another event or is empty.
std::string GetRandomRewardItemInfoKey();
}  // namespace BoardRoulettePlayGetSystem

namespace BoardRouletteRecordSystem {
// Each event begins with a full board, and goes on with its own after a wrong date.
void OnCheckNewRecord();
bool OnCompareEventKeyChanged();
bool IsAlreadyGetReward(std::string_view key);
void OnGetRewardItemToRecord(const std::string& key);
void OnResetRecord();
}  // namespace BoardRouletteRecordSystem

// Pays a play, gives what it wins and saves it. Returns the key of the slot; blank without a play. The player
// is told what he lacks for it.
std::string PlayBoardRoulette();

}  // namespace Tessera
