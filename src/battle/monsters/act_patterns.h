// Tricks that some monsters play beside fighting: suddenly one stands somewhere else, or there are four of
// him. Who plays which, and how often, is told by the `Pattern_Key` of his row.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class MonsterEntity;
struct MonsterActPatternInfo;

class MonsterActPatternComponent : public Component {
 public:
  // From the start of the battle until the monster leaves the field.
  void OnActStart();

 private:
  Routine Act(const MonsterActPatternInfo* pattern);
};

// Decoys fall at the first hit and leave nothing. With whoever leaves the field, decoy or not, all of them
// go.
namespace MonsterFakeDuplicationSystem {
void OnStartFake(const MonsterEntity& monster, int count);
void OnStopFakeAll();
}  // namespace MonsterFakeDuplicationSystem

}  // namespace Tessera
