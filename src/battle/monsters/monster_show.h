// What one sees of a monster's coming and going.
#pragma once

namespace Tessera {

class MonsterEntity;

// Pops out of the ground; a boss drops from the sky.
void ShowMonsterArrival(MonsterEntity& monster);
// In a puff of smoke it is gone ...
void ShowMonsterSmoke(const MonsterEntity& monster);
// ... and in another one there again, or somebody new is.
void ShowMonsterAppearing(MonsterEntity& monster);

}  // namespace Tessera
