// The one number that rates a character.
#pragma once

#include "battle/units/battle_data.h"

namespace Tessera::Calculation {

class BattlePowerSystem {
 public:
  double GetDamagePoint(const BattleData& battleData) const;
  double GetLevelPoint(int level) const;
  double GetPlayerSkillPoint(double damagePoint) const;
  double GetStatPoint(const BattleData& battleData) const;
  double GetPartnerBattlePowerSum() const;

  // The player's with skills, not yet a whole number.
  double GetOwnBattlePower(const BattleData& battleData) const;
  // The same with the partners.
  double GetBattlePower(const BattleData& battleData) const;
  double GetPartnerBattlePower(const BattleData& battleData, int partnerLevel) const;
  void OnSetBattlePowerToPlayerEntity(BattleData& battleData) const;
};

}  // namespace Tessera::Calculation
