// Special moves that some monsters make during a fight: they teleport, or create decoys of themselves. The
// `Pattern_Key` in a monster's row names a row of ActPatternDic with the move and its timing.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class MonsterEntity;
struct MonsterActPatternInfo;

class MonsterActPatternComponent : public Component {
 public:
  // Repeats the monster's special move, if it has one, until the monster leaves the field. The first move
  // follows Start_Time seconds after the monster has appeared and the battle has begun.
  void OnActStart();

 private:
  Routine Act(const MonsterActPatternInfo* pattern);
};

// Decoys die at the first hit and drop nothing. All of them disappear as soon as any monster leaves the
// field, decoy or not.
namespace MonsterFakeDuplicationSystem {
void OnStartFake(const MonsterEntity& monster, int count);
void OnStopFakeAll();
}  // namespace MonsterFakeDuplicationSystem

}  // namespace Tessera
