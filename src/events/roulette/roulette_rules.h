// The roulette of a festival. Plays are paid with the festival's goods, and each wins one slot.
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
// The current roulette and its key. nullptr and an empty key if none is running.
const RouletteInfo* GetPlayingInfo();
std::string GetPlayingInfoKey();
std::vector<RouletteRowData> GetRewardList();
// Whether the player already has the slot's item and can't win it again.
bool IsSoldOut(const RouletteRowData& slot);
}  // namespace RouletteDataInfoSystem

namespace RouletteItemSelectSystem {
// Returns the index of a random slot in GetRewardList(). Slots that are sold out can't be chosen.
int GetPlayingEventItemDataRandomSelect();
}  // namespace RouletteItemSelectSystem

struct RouletteWin {
  std::vector<int> places;  // indices in GetRewardList, one for each play
  ItemList rewards;         // one entry for each kind of item
};
// Takes the price of `plays` plays, gives the prizes and saves. If that isn't possible, shows a notice with
// the reason and returns an empty result.
RouletteWin PlayRoulette(int plays);

}  // namespace Tessera
