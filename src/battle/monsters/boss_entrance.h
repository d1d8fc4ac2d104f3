// A boss is an event: each comes in its own way, everybody jumps when it lands, and its ground is free.
#pragma once

namespace Tessera {

class MonsterEntity;

// Puts it beside the hero, where the whole figure is seen, and lets it look at him.
void PlaceBoss(MonsterEntity& boss);
// Plays the way in which it arrives (motion/monster.json), and then the blow it is known for.
void ShowBossEntrance(MonsterEntity& boss);

}  // namespace Tessera
