// Effects for monsters that appear or disappear.
#pragma once

namespace Tessera {

class MonsterEntity;

// Makes a new monster pop up. A boss gets its entrance instead. Does nothing for human monsters and in
// power-save mode.
void ShowMonsterArrival(MonsterEntity& monster);
// Shows a puff of smoke where the monster's picture is.
void ShowMonsterSmoke(const MonsterEntity& monster);
// Shows a monster that has teleported, or a new decoy, at its place in a puff of smoke.
void ShowMonsterAppearing(MonsterEntity& monster);

}  // namespace Tessera
