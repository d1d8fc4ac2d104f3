// The tower: five hundred floors, one after the other, each won once. Ten rooms come again and again; every
// ten floors somebody else lives in them.
#pragma once

#include <string>
#include <vector>

#include "items/item_records.h"

namespace Tessera {

struct InfiniteTowerHostInfo;
struct InfiniteTowerInfo;

namespace InfiniteTowerDataInfoSystem {
int GetPlayFloorLevel();  // the next one
// A floor's room together with its host.
InfiniteTowerInfo GetPlayInfinityTowerInfoByFloor(int floor);
InfiniteTowerInfo GetPlayInfinityTowerInfo();
const InfiniteTowerHostInfo& GetHostInfo(int floor);
std::vector<std::string> GetTowerMonsterSpriteList(int floor);  // paths of pictures
}  // namespace InfiniteTowerDataInfoSystem

namespace InfiniteTowerCheckSystem {
bool IsDoPlay(int floor);
bool IsMaxFloor();  // nothing is left to climb
bool IsTowerAutoPlay();
}  // namespace InfiniteTowerCheckSystem

namespace InfiniteTowerClearSystem {
void OnSetLastClearFloor();
}  // namespace InfiniteTowerClearSystem

namespace InfiniteTowerRewardSystem {
// Of the next floor: to be asked for before that one is cleared.
ItemList GetRewardItemList();
}  // namespace InfiniteTowerRewardSystem

// Floor after floor without a press, until one is lost or the last one won.
namespace InfiniteTowerAutoPlaySystem {
void OnSetStartAutoPlay();
void OnSetStopAutoPlay();
// With every change of the stage: whichever way the player has left the tower, the climb is over.
void OnStopOutside();
}  // namespace InfiniteTowerAutoPlaySystem

}  // namespace Tessera
