#include "stats/formulas/battle_power.h"

#include <cmath>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "companions/partners/partner_records.h"
#include "engine/run_data.h"
#include "items/item_table.h"

namespace Tessera::Calculation {

double BattlePowerSystem::GetDamagePoint(const BattleData& data) {
  return data.NormalDamage + data.CriticalDamage * (data.CriticalChance + 1) +
         data.SuperCriticalDamage * (data.SuperCriticalChance + 1) +
         data.HyperCriticalDamage * (data.HyperCriticalChance + 1);
}

double BattlePowerSystem::GetLevelPoint(int level) {
  return std::pow(level, 3);
}

double BattlePowerSystem::GetPlayerSkillPoint(double damagePoint) {
  const auto& items = ItemSTO::GetInstance().Dic;
  int64_t levels = 0;  // sum over the active skills, each level weighted by the skill's grade
  for (const auto& [key, skill] : *GetData::PlayerInventoryData()->SkillInventoryDic)
    if (const ItemInfo* info = items.Find(key); info && info->Item_Type == ItemTypeEnum::ActiveSkill)
      levels += int64_t(skill.Level) * info->Grade;
  return double(levels) * .01 * damagePoint;
}

double BattlePowerSystem::GetStatPoint(const BattleData& data) {
  const double gains = data.GetGoldPer * 100 + data.GetExpPer * 200;
  const double drops = double(data.GetSkillStoneChance) + data.GetTreasureChance +
                       data.GetEnchantStoneChance + data.GetMonsterDropItemChance;
  const double spawns =
      double(data.SpawnChanceBigMonster) + data.SpawnChanceGoldTree + data.SpawnChanceGoldTreeTwice;
  const double decreases = double(data.DecreaseAllSkillCoolTimePer) + data.DecreaseMonsterHpPer +
                           data.DecreaseStageKillCountPer + data.DecreaseBossHpPer;
  return 100 * (gains + drops * 300 + spawns * 400 + decreases * 500);
}

double BattlePowerSystem::GetPartnerBattlePowerSum() {
  double sum = 0;
  for (const auto& [partner, power] : RunData<PartnerContainerData>().EquipPartnerBattlePowerDic)
    sum += power;
  return sum;
}

double BattlePowerSystem::GetOwnBattlePower(const BattleData& data) {
  const double damage = GetDamagePoint(data);
  return damage + GetLevelPoint(GetData::PlayerTitleData()->Level) + GetPlayerSkillPoint(damage) +
         GetStatPoint(data);
}

double BattlePowerSystem::GetBattlePower(const BattleData& data) {
  return std::trunc(GetOwnBattlePower(data) + GetPartnerBattlePowerSum());
}

double BattlePowerSystem::GetPartnerBattlePower(const BattleData& data, int partnerLevel) {
  return std::trunc(GetDamagePoint(data) + GetLevelPoint(partnerLevel) + GetStatPoint(data));
}

void BattlePowerSystem::OnSetBattlePowerToPlayerEntity(BattleData& data) {
  data.BattlePower = GetBattlePower(data);
}

}  // namespace Tessera::Calculation
