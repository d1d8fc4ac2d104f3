// What one sees of a monster's coming.
#pragma once

namespace Tessera {

class MonsterEntity;

// Pops out of the ground; a boss drops from the sky.
void ShowMonsterArrival(MonsterEntity& monster);

}  // namespace Tessera
