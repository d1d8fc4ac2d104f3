// The entrance of a boss. Bosses arrive in different ways. When one lands, the other fighters hop, except
// partners. The fight doesn't wait for the entrance.
#pragma once

namespace Tessera {

class MonsterEntity;

// Returns the distance from the boss's feet to the front or back edge of its picture if it stands at `y`, in
// units of the field.
double BossReach(const MonsterEntity& boss, double y, bool isFront);
// Plays the boss's arrival (content/motion/monster.json), followed by the animation of its attack.
void ShowBossEntrance(MonsterEntity& boss);

}  // namespace Tessera
