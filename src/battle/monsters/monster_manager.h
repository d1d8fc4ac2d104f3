// Spawns monsters and bosses and keeps their systems.
#pragma once

#include "battle/stage/stage_records.h"
#include "core/managers/singleton.h"

namespace Tessera {

class MonsterEntity;

class MonsterDieSystem {
 public:
  void OnCheckDie(MonsterEntity&, StageEnum) {}
};

class MonsterWorldHpBarSystem {
 public:
  void OnUpdateUI(MonsterEntity&) {}
};

class MonsterAnimalBehaviorAnimationSystem {
 public:
  void OnKnockBack(MonsterEntity&, Vec2, double) {}
};

class MonsterHumanBehaviorAnimationSystem {
 public:
  void OnKnockBack(MonsterEntity&, Vec2, double) {}
};

class MonsterManager : public Singleton<MonsterManager> {
 public:
  bool IsDone = false;

  void OnInit();

  MonsterDieSystem DieSys;
  MonsterWorldHpBarSystem WorldHpBarSys;
  MonsterAnimalBehaviorAnimationSystem AnimalBehaviorAnimationSys;
  MonsterHumanBehaviorAnimationSystem HumanBehaviorAnimationSys;
};

}  // namespace Tessera
