// What one sees and hears of a hit: a burst where the blade lands, a number over the victim, and for both
// fighters the weight of the blow. Only the hero's own hits are loud, or nobody would find them among those
// of his friends.
#pragma once

#include "battle/units/unit_enums.h"
#include "engine/component.h"

namespace Tessera {

class ObjectEntity;
class PlayerEntity;

// The last hit that somebody took: how he falls follows from it.
struct Blow {
  int tier = 0;     // 0 normal to 3 hyper-critical
  double side = 1;  // to which the victim is thrown: 1 right, -1 left
  bool isLoud = false;
  bool isSkill = false;

  static Blow Of(const PlayerEntity& striker, const ObjectEntity& target, AttackTypeEnum attackType);
};

// Monsters turn white for a moment, and remember what struck them.
class MonsterFlashWhiteComponent : public Component {
 public:
  void OnFlash(const Blow& blow);
  Blow LastBlow;
};

void ShowHit(PlayerEntity& striker, ObjectEntity& target, double damage, AttackTypeEnum attackType);

}  // namespace Tessera
