// The HP of monsters, their death, and the bar that shows their HP.
#pragma once

#include <string_view>

#include "battle/stage/stage_records.h"

namespace Tessera {

class MonsterEntity;

namespace MonsterHpSystem {
// Sets the HP of a new monster: the value in its stat row, scaled by level.
void OnSetHp(MonsterEntity& monster, int level, std::string_view statKey);
// Sets the HP like OnSetHp, but reduced by the hero's DecreaseMonsterHpPer.
void OnSetMainStageMonsterHp(MonsterEntity& monster, int stageLevel, std::string_view statKey);
// For bosses that can't be killed: their fights count the damage instead.
void OnSetEndlessHp(MonsterEntity& monster);
}  // namespace MonsterHpSystem

namespace MonsterDieSystem {
// Call this after a hit. Kills the monster if it has no HP left.
void OnCheckDie(MonsterEntity& monster, StageEnum stageType);
// Kills the monster and shows its death. Unless it is a decoy, the stage reacts, for example with drops or
// the victory.
void OnDieProcess(MonsterEntity& monster, StageEnum stageType);
}  // namespace MonsterDieSystem

namespace MonsterClearSystem {
// Removes all monsters from the world. None of them counts as killed.
void OnMonsterEntityAllClear();
}  // namespace MonsterClearSystem

namespace MonsterWorldHpBarSystem {
void OnSetHpBarEntity(MonsterEntity& monster);
void OnSetHpBarHide(MonsterEntity& monster);
// Shows a boss's HP in the large bar on the screen instead of above the boss.
void OnSetBossBar(MonsterEntity& monster);
void OnUpdateUI(MonsterEntity& monster);
}  // namespace MonsterWorldHpBarSystem

}  // namespace Tessera
