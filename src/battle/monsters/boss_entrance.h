// A boss is an event: each comes in its own way, everybody jumps when it lands, and its ground is free.
#pragma once

namespace Tessera {

class MonsterEntity;

// How far it reaches before its feet or behind them, in units of the field.
double BossReach(const MonsterEntity& boss, double y, bool isFront);
// How far from the middle of the field the whole figure is still seen.
double FarthestInView(const MonsterEntity& boss, double y);
// Puts it beside the hero, where the whole figure is seen, and lets it look at him.
void PlaceBoss(MonsterEntity& boss);
// Plays the way in which it arrives (motion/monster.json), and then the blow it is known for.
void ShowBossEntrance(MonsterEntity& boss);

}  // namespace Tessera
