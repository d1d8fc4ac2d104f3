// The dice board: a loop of 20 cells, on which a throw moves the token by 1 to 6 cells. In each event, the
// token begins on the first cell. The prizes of a throw are saved before the die is shown.
//
//   if (const std::optional<DiceThrow> thrown = ThrowDice()) {
//     ...  // the die rolls, and the token walks from thrown->start to thrown->target
//   }
#pragma once

#include <optional>
#include <string>

#include "core/screens/button_needs.h"
#include "events/dice/dice_table.h"
#include "events/event_records.h"
#include "items/item_records.h"

namespace Tessera {

inline constexpr int kDiceMarbleCells = 20;

namespace DiceMarbleCheckSystem {
bool IsPlayEvent();
}  // namespace DiceMarbleCheckSystem

namespace DiceMarbleInfoSystem {
// The current event and its key. nullptr and an empty key if none is running.
const DiceMarbleInfo* GetCurrentPlayDiceMarbleInfo();
std::string GetCurrentPlayDiceMarbleEventKey();
// Returns the rewards of a cell, or an empty list if it has none. Each call rolls their chances again.
ItemList GetRewardItemListByCellIndex(int targetCellNum);
}  // namespace DiceMarbleInfoSystem

namespace DiceMarbleRecordSystem {
// Creates a record with the token on the first cell if there is none yet.
DiceMarblePlayRecordRowData& GetPlayData(const std::string& eventKey);
}  // namespace DiceMarbleRecordSystem

struct DiceThrow {
  int face = 1;
  int start = 1, target = 1;  // numbers of cells, from 1
  ItemList cellReward, startReward;
};
// Takes the price, then gives and saves the prizes. Returns nothing if no event is running or the player
// can't pay. If he can't pay, also shows a notice with what is missing.
std::optional<DiceThrow> ThrowDice();
Missing MissingForThrow();

}  // namespace Tessera
