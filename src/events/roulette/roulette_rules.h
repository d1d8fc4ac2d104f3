// The roulette of a festival: its goods pay the plays, and each play wins one slot.
#pragma once

#include <string>
#include <vector>

#include "events/roulette/roulette_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace RouletteCheckSystem {
bool IsPlayingRouletteEvent();
}  // namespace RouletteCheckSystem

namespace RouletteDataInfoSystem {
// The one that runs; nullptr and blank when none does.
const RouletteInfo* GetPlayingInfo();
std::string GetPlayingInfoKey();
std::vector<RouletteRowData> GetRewardList();
// What is there only once, and the player has it.
bool IsSoldOut(const RouletteRowData& slot);
}  // namespace RouletteDataInfoSystem

namespace RouletteItemSelectSystem {
// The place of the drawn slot in the list.
int GetPlayingEventItemDataRandomSelect();
}  // namespace RouletteItemSelectSystem

struct RouletteWin {
  std::vector<int> places;  // in the list, one for each play
  ItemList rewards;         // one line for each item
};
// Pays so many plays, gives what they win and saves it. Empty after a refusal, which the player was told.
RouletteWin PlayRoulette(int plays);

}  // namespace Tessera
