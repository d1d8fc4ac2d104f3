// The life of monsters: how much they have, what happens when it ends, and the bar that shows it.
#pragma once

#include <string_view>

#include "battle/stage/stage_records.h"

namespace Tessera {

class MonsterEntity;

// Gives a fresh monster its life: what its stat row says, raised by the level.
namespace MonsterHpSystem {
void OnSetHp(MonsterEntity& monster, int level, std::string_view statKey);
// Less by the share that the hero has learned to take off.
void OnSetMainStageMonsterHp(MonsterEntity& monster, int stageLevel, std::string_view statKey);
// For bosses that nobody brings down: the damage is counted instead.
void OnSetEndlessHp(MonsterEntity& monster);
}  // namespace MonsterHpSystem

namespace MonsterDieSystem {
// After a hit: ends the monster when nothing is left of its life.
void OnCheckDie(MonsterEntity& monster, StageEnum stageType);
// Its fall, and what the stage makes of it: drops, a kill that counts, the victory.
void OnDieProcess(MonsterEntity& monster, StageEnum stageType);
}  // namespace MonsterDieSystem

namespace MonsterClearSystem {
// Takes all monsters out of the world. None of them counts as killed.
void OnMonsterEntityAllClear();
}  // namespace MonsterClearSystem

namespace MonsterWorldHpBarSystem {
void OnSetHpBarEntity(MonsterEntity& monster);
void OnSetHpBarHide(MonsterEntity& monster);
// A boss has the large one on the screen instead.
void OnSetBossBar(MonsterEntity& monster);
void OnUpdateUI(MonsterEntity& monster);
}  // namespace MonsterWorldHpBarSystem

}  // namespace Tessera
