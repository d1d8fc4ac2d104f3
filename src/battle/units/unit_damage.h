// Changes the HP of units, shows damage numbers, and handles deaths, pushes and stuns.
#pragma once

#include "battle/stage/stage_records.h"
#include "battle/units/unit_enums.h"
#include "engine/view/floating_numbers.h"

namespace Tessera {

class MonsterEntity;
class PlayerEntity;

namespace PlayerDamageSystem {
void OnSkillDamageToMonster(MonsterEntity& monster, double damage, StageEnum stageType);
// Does nothing on stages where nobody loses HP (StageKind::isHarmless).
void OnDamageToMonster(MonsterEntity& monster, double damage, StageEnum stageType);
void OnDamageToPlayer(PlayerEntity& entity, double damage);
void OnDamageUI(const NumberStart& at, double damage, AttackTypeEnum attackType);
}  // namespace PlayerDamageSystem

namespace PlayerHpSystem {
void OnResetHp(PlayerEntity& entity);
}  // namespace PlayerHpSystem

namespace PlayerDieSystem {
bool IsDie(const PlayerEntity& entity);
void OnCheckDie(PlayerEntity& entity, StageEnum stageType);
void OnStartDieProcess(PlayerEntity& entity);
}  // namespace PlayerDieSystem

namespace PlayerMonsterAttackKnockBackSystem {
void OnStartCheckKnockBackMonster(PlayerEntity& attacker, MonsterEntity& monster);
}  // namespace PlayerMonsterAttackKnockBackSystem

namespace PlayerStunSystem {
void OnStun(PlayerEntity& entity, double stunSeconds);
void OnStopStun(PlayerEntity& entity);
}  // namespace PlayerStunSystem

}  // namespace Tessera
