#include "stats/formulas/growth_formulas.h"

#include <cmath>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/setting_sto.h"
#include "engine/numbers.h"
#include "growth/abilities/ability_data.h"
#include "items/gear/equipment.h"
#include "skills/skill_data_info.h"

namespace Tessera::Calculation {

int64_t CalculationPlayerLevelSystem::GetNeedExp(int playerLevel) {
  return ToInteger(std::pow(playerLevel, 2.5) * 10);
}

int64_t StatPointResetSystem::GetResetPoint() {
  return (GetData::PlayerTitleData()->Level - 1) * SettingSTO::LevelUpGiftStatPointAmount;
}

double AbilityStatSystem::GetStatValue(std::string_view abilityKey, int abilityLevel) {
  const AbilityInfo* info = AbilitySTOSystem::GetAbilityInfo(abilityKey);
  return info ? info->Start_Stat + info->Upgrade_Stat_Per * abilityLevel : 0;
}

int64_t CalculationAbilityUpgradeSystem::GetNeedGold(const AbilityInfo& ability, int level, int count) {
  int64_t total = 0;
  for (int i = 0; i < count; ++i, ++level)
    total = Plus(total, ToInteger(ability.Upgrade_Need_Item_Fomula_Start +
                                  std::pow(level, ability.Upgrade_Need_Item_Fomula_Expond) *
                                      ability.Upgrade_Need_Item_Fomula_Expond_Multiple));
  return total;
}

int64_t CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(std::string_view abilityKey, int count) {
  const AbilityInfo* info = AbilitySTO::GetInstance().GoldUpDic.Find(abilityKey);
  return info ? GetNeedGold(*info, AbilityInventoryDataSystem::GetAbilityLevel(abilityKey), count) : 0;
}

int64_t EquipEnchantSystem::GetNeedEnchantItemAmount(int equipmentLevel, std::string_view equipmentKey) {
  const EquipmentInfo* info = ItemEquipmentSystem::GetEquipInfo(equipmentKey);
  return info ? ToInteger(std::pow(float(equipmentLevel), info->Upgrade_Per) * 3.f) : 0;
}

double EquipEnchantSystem::GetEquipStatValue(int level, int enchantLevel, double start, double per) {
  float bonus = 0;  // of the highest enchantment that `enchantLevel` reaches
  for (const auto& [gate, info] : EquipmentSTO::GetInstance().EnchantInfoDic) {
    if (gate > enchantLevel) break;
    bonus = info.Upgrade_Per;
  }
  const double value = start + level * per;
  return std::trunc((value + value * double(bonus + 1)) * 10000) * .0001;
}

double CollectionStatValueSystem::GetStatCollectionValue(int level, double powPer, double statPer) {
  return std::pow(level, powPer) * statPer;
}

double CalculationEquipmentCollectionSystem::GetStatValue(int targetLevel, const CollectionSetInfo& info) {
  return info.Upgrade_Start + info.Upgrade_Per * targetLevel;
}

double CalculationSkillStatSystem::GetActiveSkillDamageStatValue(std::string_view skillKey, int skillLevel) {
  const ActiveSkillInfo& info = SkillDataInfoSystem::GetActiveSkillInfo(skillKey);
  int steps = 0;
  for (const int border : {10, 30, 60, 100}) steps += skillLevel >= border;
  const double factor = info.Start_Damage_Per + info.Upgrade_Damage_Per * skillLevel;
  return factor + info.Classup_Damage_Per * steps * factor;
}

double CalculationSkillStatSystem::GetPassiveSkillValue(StatEnum, double start, double per, int skillLevel) {
  return start + skillLevel * per;
}

int64_t CalculationSkillUpgradeSystem::GetSkillUpgradeSkillStoneAmount(std::string_view skillItemKey,
                                                                       int targetLevel) {
  double exponent = 0;
  if (skillItemKey.find("Active_") != std::string_view::npos)
    exponent = SkillDataInfoSystem::GetActiveSkillInfo(skillItemKey).Upgrade_Stone_Per;
  else if (const PassiveSkillInfo* info = SkillDataInfoSystem::GetPassiveSkillInfo(skillItemKey))
    exponent = info->Upgrade_Stone_Per;
  return ToInteger(std::pow(targetLevel, exponent) * 3);
}

}  // namespace Tessera::Calculation
