#include "stats/sources/collection_stats.h"

#include "account/documents/get_data.h"
#include "core/data/custom_log.h"
#include "core/text/language_system.h"
#include "growth/collection/collection_materials.h"
#include "growth/collection/collection_tables.h"
#include "growth/collection/set_rules.h"
#include "growth/growth_records.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

void RecordSets(const OrderedMap<std::string, CollectionMaterialRowData>& levels,
                std::string_view recordName) {
  StatData record;
  for (const auto& [key, set] : levels)
    if (const CollectionSetInfo* info = CollectionSets::GetCollectionInfo(key))
      StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
          record, info->Stat_Type,
          Calculation::CalculationEquipmentCollectionSystem::GetStatValue(set.Level, *info));
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(recordName, record);
}

}  // namespace

void StatCollectionSystem::SetCollectionMonsterMaterialCalculateToDic() {
  StatData record;
  for (const auto& [key, material] : *GetData::PlayerCollectionData()->CollectionMaterialInventoryDic) {
    if (material.Level == 0) continue;
    const CollectionMaterialInfo* info = CollectionDataInfoSystem::GetMaterialInfo(key);
    if (!info) continue;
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
      CustomLog::ErrorStop("SetCollectionProductCalculateToDic > Fault " +
                           (info ? "Stat List > " + info->Product_Stat_Key : "info > " + key));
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
  RecordSets(*GetData::PlayerCollectionData()->CollectionEquipmentDic, StatDicEnum::CollectionEquipment);
}

void StatSkillCollectionStatToDicSystem::SetCalculateToDic() {
  RecordSets(*GetData::PlayerCollectionData()->CollectionSkillDic, StatDicEnum::CollectionSkill);
}

}  // namespace Tessera
