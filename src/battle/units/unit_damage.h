// What a hit does to whom it hits: life lost, the number that jumps out, the push, the stun and the end.
#pragma once

#include "battle/stage/stage_records.h"
#include "battle/units/unit_enums.h"
#include "engine/scene_object.h"

namespace Tessera {

class MonsterEntity;
class PlayerEntity;

class PlayerDamageSystem {
 public:
  void OnSkillDamageToMonster(MonsterEntity& monster, double damage, StageEnum stageType);
  // In the races against a boss the monster keeps its life.
  void OnDamageToMonster(MonsterEntity& monster, double damage, StageEnum stageType);
  void OnDamageToPlayer(PlayerEntity& entity, double damage);
  void OnDamageUI(Vec2 position, double damage, AttackTypeEnum attackType);
};

class PlayerHpSystem {
 public:
  void OnResetHp(PlayerEntity& entity);
  // Duels last longer.
  void OnSetArenaHp(PlayerEntity& entity);
  void OnSetDungeonBattleHp(PlayerEntity& entity);
  void OnSetDungeonBattleOtherPlayerHp(PlayerEntity& entity);
};

class PlayerDieSystem {
 public:
  bool IsDie(const PlayerEntity& entity) const;
  void OnCheckDie(PlayerEntity& entity, StageEnum stageType);
  void OnStartDieProcess(PlayerEntity& entity);
};

class PlayerMonsterAttackKnockBackSystem {
 public:
  void OnStartCheckKnockBackMonster(PlayerEntity& attacker, MonsterEntity& monster);
};

class PlayerStunSystem {
 public:
  void OnStun(PlayerEntity& entity, double stunSeconds);
  void OnStopStun(PlayerEntity& entity);
};

}  // namespace Tessera
