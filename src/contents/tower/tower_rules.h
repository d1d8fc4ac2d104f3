// The tower: 500 floors, which are cleared in order, each only once. The same ten rooms repeat, but every ten
// floors have a host of their own.
#pragma once

#include <string>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

struct InfiniteTowerHostInfo;
struct InfiniteTowerInfo;

namespace InfiniteTowerDataInfoSystem {
int GetPlayFloorLevel();  // the floor after the last cleared one
// The room of a floor, with the host added to its monsters.
InfiniteTowerInfo GetPlayInfinityTowerInfoByFloor(int floor);
InfiniteTowerInfo GetPlayInfinityTowerInfo();
const InfiniteTowerHostInfo& GetHostInfo(int floor);
std::vector<std::string> GetTowerMonsterSpriteList(int floor);  // paths of the monsters' pictures
}  // namespace InfiniteTowerDataInfoSystem

namespace InfiniteTowerCheckSystem {
bool IsDoPlay(int floor);
bool IsMaxFloor();  // whether all floors are cleared
bool IsTowerAutoPlay();
}  // namespace InfiniteTowerCheckSystem

namespace InfiniteTowerClearSystem {
void OnSetLastClearFloor();
}  // namespace InfiniteTowerClearSystem

namespace InfiniteTowerRewardSystem {
// The reward of the next floor. Call it before that floor is marked as cleared.
ItemList GetRewardItemList();
}  // namespace InfiniteTowerRewardSystem

// The automatic climb, in which floors follow each other without a press. A defeat ends it.
namespace InfiniteTowerAutoPlaySystem {
void OnSetStartAutoPlay();
void OnSetStopAutoPlay();
// Ends the automatic climb if the current stage isn't a floor of the tower.
void OnStopOutside();
}  // namespace InfiniteTowerAutoPlaySystem

}  // namespace Tessera
