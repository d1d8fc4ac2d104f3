// A boss is an event: each comes in its own way, and everybody jumps when it lands. The fight doesn't wait.
#pragma once

namespace Tessera {

class MonsterEntity;

// How far it reaches before its feet or behind them, in units of the field.
double BossReach(const MonsterEntity& boss, double y, bool isFront);
// Plays the way in which it arrives (motion/monster.json), and then the blow it is known for.
void ShowBossEntrance(MonsterEntity& boss);

}  // namespace Tessera
