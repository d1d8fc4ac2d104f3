// The dice board: a round of 20 cells, on which a throw leads 1 to 6 cells further. Each event begins at the
// start. What a throw wins is saved before anybody sees the die.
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
// The one that runs; nullptr and blank when none does.
const DiceMarbleInfo* GetCurrentPlayDiceMarbleInfo();
std::string GetCurrentPlayDiceMarbleEventKey();
// Rolled anew; empty for a cell without a reward.
ItemList GetRewardItemListByCellIndex(int targetCellNum);
}  // namespace DiceMarbleInfoSystem

namespace DiceMarbleRecordSystem {
// Stands at the start when there is none yet.
DiceMarblePlayRecordRowData& GetPlayData(const std::string& eventKey);
}  // namespace DiceMarbleRecordSystem

struct DiceThrow {
  int face = 1;
  int start = 1, target = 1;  // cells
  ItemList cellReward, startReward;
};
// Takes the price, and gives and saves what the throw wins. Nothing when no event runs or the price is
// missing, which the player is told.
std::optional<DiceThrow> ThrowDice();
Missing MissingForThrow();

}  // namespace Tessera
