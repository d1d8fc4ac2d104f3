// What one sees of a monster's coming. Nothing of it changes the fight.
#pragma once

namespace Tessera {

class MonsterEntity;

// Pops out of the ground; a boss drops from the sky.
void ShowMonsterArrival(MonsterEntity& monster);

}  // namespace Tessera
