// What one sees of a monster's coming. Only a boss changes the fight with it: who stands where he lands makes
// room.
#pragma once

namespace Tessera {

class MonsterEntity;

// Pops out of the ground; a boss drops from the sky.
void ShowMonsterArrival(MonsterEntity& monster);

}  // namespace Tessera
