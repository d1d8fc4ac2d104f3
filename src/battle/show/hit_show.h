// Shows a hit: a burst on the target, a number above it, and a sound. To look powerful, the hero's basic
// attacks also freeze both fighters for a moment. The hits of others are less prominent, so that the hero's
// stand out.
#pragma once

#include "battle/units/unit_enums.h"
#include "engine/component.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// The properties of a hit that its effects depend on. The last hit also decides how a monster falls.
struct Blow {
  int tier = 0;              // 0 normal to 3 hyper-critical
  double side = 1;           // direction in which the target is thrown: 1 right, -1 left
  bool isProminent = false;  // whether the hero made the hit
  bool isSkill = false;

  static Blow Of(const PlayerEntity& striker, const ObjectEntity& target, AttackTypeEnum attackType);
};

// Shows a monster's reaction to a hit, and remembers the last hit.
class MonsterFlashWhiteComponent : public Component {
 public:
  void OnFlash(const Blow& blow);
  Blow LastBlow;
};

void ShowHit(PlayerEntity& striker, ObjectEntity& target, double damage, AttackTypeEnum attackType);

}  // namespace Tessera
