#include "stats/sources/companion_stats.h"

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/fairies/fairies.h"
#include "companions/fairies/fairy_table.h"
#include "companions/partners/partners.h"
#include "companions/pets/pets.h"
#include "companions/skins/skin_data.h"
#include "core/data/custom_log.h"
#include "core/text/language_system.h"
#include "skills/skill_tables.h"
#include "stats/formulas/companion_formulas.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/player_battle_data.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

// Adds the stat for owning a skin: the start value of the first row with this key.
void AddSkinStat(StatData& record, const std::string& statKey) {
  if (IsBlank(statKey)) return;
  const StatInfoData* row = StatManager::GetInstance().StatGetSTOSys.GetStatInfoFirst(statKey);
  if (row)
    StatDataAddMergeToDicSystem::OnStatDataPlusToDic(record, row->Stat_Type, row->Start_Value);
  else
    CustomLog::DevelopWarning("Stat Key Error : " + statKey);
}

// Adds the stats of all rows with this key. `value` returns the amount for a row.
template <class Value>
void AddRows(StatData& record, std::string_view statKey, Value value) {
  for (const StatInfoData* row : StatManager::GetInstance().StatGetSTOSys.GetStatInfoList(statKey))
    StatDataAddMergeToDicSystem::OnStatDataPlusToDic(record, row->Stat_Type, value(*row));
}

}  // namespace

void StatPassiveSkillSystem::SetPassiveSkillCalculateToStatDic() {
  const auto& skills = *GetData::PlayerInventoryData()->SkillInventoryDic;
  StatData record;
  for (const auto& [key, info] : SkillSTO::GetInstance().PassiveDic) {
    const ItemInventoryData* skill = skills.Find(key);
    if (!skill || !skill->IsGet || info.Stat_Dic_Type != StatDicEnum::PassiveSkill) continue;
    StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
        record, info.Stat_Type,
        Calculation::CalculationSkillStatSystem::GetPassiveSkillValue(info.Stat_Type, info.Start_Value,
                                                                      info.Upgrade_Per, skill->Level));
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::PassiveSkill, record);
}

void StatSkinSystem::SetHaveSkinStatCalculateToDic() {
  StatData record;
  for (const auto& [key, skin] : *GetData::PlayerInventoryData()->SkinInventoryDic)
    if (skin.IsGet)
      if (const SkinInfo* info = SkinInfoDataSystem::GetSkinInfoByItemKey(key))
        AddSkinStat(record, info->Stat_Key);
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::SkinHave, record);
}

void StatSkinWeaponSystem::SetHaveSkinWeaponStatCalculateToDic() {
  StatData record;
  for (const auto& [key, skin] : *GetData::PlayerInventoryData()->SkinWeaponInventoryDic)
    if (skin.IsGet)
      if (const SkinWeaponInfo* info = SkinInfoDataSystem::GetSkinWeaponInfo(key))
        AddSkinStat(record, info->Stat_Key);
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::SkinWeaponHave, record);
}

void StatPetEquipToStatDicSystem::SetPetHaveStatCalculateToDic() {
  StatData record;
  for (const auto& [key, pet] : *GetData::PlayerInventoryData()->PetInventoryDic) {
    if (!pet.IsGet) continue;
    for (int classLevel = 1; classLevel <= pet.ClassLevel; ++classLevel)
      if (const PetUpgradeRowData* row = PetDataInfoSystem::GetUpgradeInfo(key, classLevel))
        AddRows(record, row->Pet_Endowment_Stat_Key, [&](const StatInfoData& stat) {
          return Calculation::CalculationPetStatSystem::GetEndowmentStatValue(pet.Level, stat.Upgrade_Per);
        });
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::PetHave, record);
}

void StatPetEquipToStatDicSystem::SetPetEquipStatCalculateToDic() {
  StatData record;
  for (const auto& [key, pet] : *GetData::PlayerInventoryData()->PetInventoryDic) {
    if (!pet.IsGet || !pet.IsEquip || pet.Level == 0) continue;
    const PetInfo* info = PetDataInfoSystem::GetPetInfo(key);
    if (!info) continue;
    AddRows(record, info->Pet_Equip_Stat_Key, [&](const StatInfoData& stat) {
      return Calculation::CalculationPetStatSystem::GetEquipStatValue(pet.ClassLevel, stat.Start_Value,
                                                                      stat.Upgrade_Per_2);
    });
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::PetEquip, record);
}

void StatPetFairyEquipToStatDicSystem::SetPetEquipStatCalculateToDic() {
  StatData record;
  for (const ItemInventoryData& fairy : *GetData::PlayerInventoryData()->PetFairyInventoryList) {
    if (!fairy.IsEquip) continue;
    if (const PetFairyInfo* info = PetFairyDataInfoSystem::GetFairyInfo(fairy.ItemKey))
      AddRows(record, info->Equipment_Stat_Key, [&](const StatInfoData& stat) {
        return Calculation::CalculationPetFairyStatSystem::GetLevelStat(stat.Start_Value, stat.Upgrade_Per,
                                                                        fairy.Level);
      });
    const PetFairyTierInfo tier = PetFairyDataInfoSystem::GetFairyTierInfo(fairy.TierLevel);
    AddRows(record, tier.Enchant_Stat_Key, [&](const StatInfoData& stat) {
      return Calculation::CalculationPetFairyStatSystem::GetEnchantStat(stat.Start_Value, stat.Upgrade_Per,
                                                                        fairy.EnchantLevel);
    });
    AddRows(record, tier.Promote_Stat_Key, [&](const StatInfoData& stat) {
      return Calculation::CalculationPetFairyStatSystem::GetTierStat(stat.Start_Value, stat.Upgrade_Per,
                                                                     fairy.TierLevel);
    });
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::PetFairyEquip, record);
}

void StatPartnerStatToBattleDataSystem::OnSetPartnerBattleData(PlayerEntity& partner, int level,
                                                               std::string_view statKey) {
  StatData record;
  AddRows(record, statKey, [&](const StatInfoData& stat) {
    return Calculation::CalculationPartnerStatSystem::GetDefaultStatValue(stat, level);
  });
  BattleData& numbers = partner.BattleDataUse;
  StatDataToBattleDataConvertSystem::OnStatDataToBattleData(record, numbers);

  const PartnerInfo* info = PartnerInfoSystem::GetPartnerInfo(partner.ObjectEnt->PartnerKey);
  const PlayerEntity* hero = WorldManager::GetInstance().PlayerEnt;
  if (!info || !hero) return;
  const double blow = hero->BattleDataUse.HyperCriticalDamage;
  numbers.NormalDamage = (info->Player_Damage_Start_Per + info->Player_Damage_Upgrade_Per * level) * blow;
  numbers.CriticalDamage = numbers.SuperCriticalDamage = numbers.HyperCriticalDamage =
      (info->Player_Critical_Attack_Start_Per + info->Player_Critical_Attack_Upgrade_Per * level) * blow;
  numbers.FullHp = 100;
  numbers.AttackSpeed = 1;
}

}  // namespace Tessera
