// Battle power: a single number for the strength of the player or a partner.
#pragma once

#include "battle/units/battle_data.h"

namespace Tessera::Calculation {

namespace BattlePowerSystem {
double GetDamagePoint(const BattleData& battleData);
double GetLevelPoint(int level);
double GetPlayerSkillPoint(double damagePoint);
double GetStatPoint(const BattleData& battleData);
double GetPartnerBattlePowerSum();

// Returns the player's battle power without the partners, not rounded.
double GetOwnBattlePower(const BattleData& battleData);
// Returns the player's battle power with the partners.
double GetBattlePower(const BattleData& battleData);
double GetPartnerBattlePower(const BattleData& battleData, int partnerLevel);
void OnSetBattlePowerToPlayerEntity(BattleData& battleData);
}  // namespace BattlePowerSystem

}  // namespace Tessera::Calculation
