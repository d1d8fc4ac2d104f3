// The prize board of a festival. Each play wins one of the remaining slots, and an empty board is filled
// again. The slots already won are saved, so restarting the game doesn't bring them back.
#pragma once

#include <string>
#include <string_view>

#include "events/roulette/roulette_table.h"

namespace Tessera {

namespace BoardRouletteCheckSystem {
bool IsPlayEvent();
bool IsPlayEnd();  // whether all slots are won
}  // namespace BoardRouletteCheckSystem

namespace BoardRouletteDataInfoSystem {
// The current board and its key. nullptr and an empty key if none is running.
const BoardRouletteInfo* GetCurrentBoardRouletteInfo();
std::string GetCurrentBoardRouletteInfoKey();
const BoardRouletteRewardInfo* GetRewardItemInfo(std::string_view key);
}  // namespace BoardRouletteDataInfoSystem

namespace BoardRoulettePlayGetSystem {
// Returns the key of a random remaining slot. Empty if no slot is left, or if the saved board isn't that of
// the current event.
std::string GetRandomRewardItemInfoKey();
}  // namespace BoardRoulettePlayGetSystem

namespace BoardRouletteRecordSystem {
// Fills the board again if another event has begun, but also if none is running. So call this only during an
// event. Otherwise a wrong date would erase the board's progress.
void OnCheckNewRecord();
bool OnCompareEventKeyChanged();
bool IsAlreadyGetReward(std::string_view key);
void OnGetRewardItemToRecord(const std::string& key);
void OnResetRecord();
}  // namespace BoardRouletteRecordSystem

// Takes the price, gives the prize and saves. Returns the key of the slot that was won, or an empty key if
// nothing was played. If the player can't pay, shows a notice with what is missing.
std::string PlayBoardRoulette();

}  // namespace Tessera
