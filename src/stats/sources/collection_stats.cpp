#include "stats/sources/collection_stats.h"

#include "account/documents/get_data.h"
#include "core/data/custom_log.h"
#include "core/text/language_system.h"
#include "growth/collection/collection_tables.h"
#include "growth/growth_records.h"
#include "items/gear/equipment_table.h"
#include "skills/skill_collections.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"

namespace Tessera {

void StatCollectionSystem::SetCollectionMonsterMaterialCalculateToDic() {
  StatData record;
  for (const auto& [key, material] : *GetData::PlayerCollectionData()->CollectionMaterialInventoryDic) {
    const CollectionMaterialInfo* info = CollectionSTO::GetInstance().CollectionMaterialInfoDic.Find(key);
    if (material.Level == 0 || !info) continue;
    StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
        record, info->Upgrade_Stat_Type,
        Calculation::CollectionStatValueSystem::GetStatCollectionValue(
            material.Level, info->Upgrade_Pow_Stat_Per, info->Upgrade_Stat_Per));
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::CollectionMonsterMaterial, record);
}

void StatCollectionProductToDicSystem::SetCollectionProductCalculateToDic() {
  StatManager& stats = StatManager::GetInstance();
  StatData record;
  for (const auto& [key, product] : *GetData::PlayerCollectionData()->CollectionProductInventoryDic) {
    if (product.Level == 0) continue;
    const CollectionProductInfo* info = CollectionSTO::GetInstance().CollectionProductInfoDic.Find(key);
    if (!info || IsBlank(info->Product_Stat_Key)) {
      CustomLog::ErrorStop("SetCollectionProductCalculateToDic > Fault info > " + key);
      continue;
    }
    for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList(info->Product_Stat_Key))
      StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
          record, row->Stat_Type,
          Calculation::CollectionStatValueSystem::GetStatProductValue(product.Level, row->Upgrade_Per));
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::CollectionProduct, record);
}

void StatEquipmentCollectionStatToDicSystem::SetCalculateToDic() {
  StatData record;
  for (const auto& [key, set] : *GetData::PlayerCollectionData()->CollectionEquipmentDic)
    if (const auto* info = EquipmentSTO::GetInstance().EquipmentCollectionInfoDic.Find(key))
      StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
          record, info->Stat_Type,
          Calculation::CalculationEquipmentCollectionSystem::GetStatValue(set.Level, *info));
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::CollectionEquipment, record);
}

void StatSkillCollectionStatToDicSystem::SetCalculateToDic() {
  StatData record;
  for (const auto& [key, set] : *GetData::PlayerCollectionData()->CollectionSkillDic)
    if (const SkillCollectionInfo* info = SkillCollectionInfoSystem::GetCollectionInfo(key))
      StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
          record, info->Stat_Type,
          Calculation::CalculationSkillCollectionSystem::GetStatValue(set.Level, *info));
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::CollectionSkill, record);
}

}  // namespace Tessera
