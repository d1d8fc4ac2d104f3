// The one number that rates a character.
#pragma once

#include "battle/units/battle_data.h"

namespace Tessera::Calculation {

namespace BattlePowerSystem {
double GetDamagePoint(const BattleData& battleData);
double GetLevelPoint(int level);
double GetPlayerSkillPoint(double damagePoint);
double GetStatPoint(const BattleData& battleData);
double GetPartnerBattlePowerSum();

// The player's with skills, not yet a whole number.
double GetOwnBattlePower(const BattleData& battleData);
// The same with the partners.
double GetBattlePower(const BattleData& battleData);
double GetPartnerBattlePower(const BattleData& battleData, int partnerLevel);
void OnSetBattlePowerToPlayerEntity(BattleData& battleData);
}  // namespace BattlePowerSystem

}  // namespace Tessera::Calculation
