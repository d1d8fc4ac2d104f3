#include "stats/sources/growth_stats.h"

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "growth/abilities/ability_data.h"
#include "growth/classes/class_cards.h"
#include "growth/growth_records.h"
#include "growth/relics/artifact_table.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/stat_manager.h"
#include "stats/stat_store.h"

namespace Tessera {

namespace {

void RebuildAbilities(std::string_view source, const OrderedMap<std::string, AbilityInfo>& abilities) {
  StatData record;
  for (const auto& [key, info] : abilities)
    StatDataAddMergeToDicSystem::OnStatDataPlusToDic(
        record, info.StatType,
        Calculation::AbilityStatSystem::GetStatValue(key, AbilityInventoryDataSystem::GetAbilityLevel(key)));
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(source, record);
}

}  // namespace

void StatAbilityInventorySystem::SetGoldAbilityCalculateToDic() {
  RebuildAbilities(StatDicEnum::AbilityGold, AbilitySTO::GetInstance().GoldUpDic);
}

void StatAbilityInventorySystem::SetStatPointAbilityCalculateToDic() {
  RebuildAbilities(StatDicEnum::AbilityStatPoint, AbilitySTO::GetInstance().StatPointUpDic);
}

// No two artifacts may raise the same stat, because only the later one would count.
void StatArtifactInventorySystem::SetArtifactCalculateToDic() {
  StatManager& stats = StatManager::GetInstance();
  for (const auto& [key, artifact] : *GetData::PlayerInventoryData()->ArtifactInventoryDic) {
    const ArtifactInfo* info = ArtifactSTO::GetInstance().Dic.Find(key);
    if (!artifact.IsGet || !info) continue;
    for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList(info->Stat_Key))
      StatDataAddMergeToDicSystem::SetStatDicReplaceStatValue(
          StatDicEnum::Artifact, row->Stat_Type,
          Calculation::ArtifactUpgradeSystem::GetStatValue(artifact.Level, row->Start_Value,
                                                           row->Upgrade_Per));
  }
}

void StatClassGradeSystem::SetClassGradeCalculateToDic() {
  const int grade = GetData::PlayerTitleData()->ClassGradeLevel;
  if (grade == 0) return;
  const ClassGradeInfo* info = AbilitySTO::GetInstance().ClassGradeDic.Find(grade);
  if (!info) return CustomLog::DevelopWarning("SetClassGradeCalculateToDic > classGradeDic Fault");
  StatManager& stats = StatManager::GetInstance();
  StatData record;
  for (const StatInfoData* row : stats.StatGetSTOSys.GetStatInfoList(info->Class_Stat_Key))
    StatDataAddMergeToDicSystem::OnStatDataPlusToDic(record, row->Stat_Type, row->Start_Value);
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::ClassGrade, record);
}

void StatClassCardToStatDicSystem::OnSetSelectClassCardPresetStatToStatDic() {
  const ClassCardPlayData& cards = *GetData::PlayerClassCard();
  const ClassCardPresetData* preset = cards.ClassCardPresetDic->Find(cards.UsePresetNo);
  if (!preset) return;
  StatData record;
  for (const auto& [grade, card] : preset->ClassCardDataDic) {
    if (!card.IsUse) continue;
    if (const ClassCardStatInfo* info =
            AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(card.CardStatKey))
      StatDataAddMergeToDicSystem::OnStatDataPlusToDic(record, info->StatType, card.StatValue);
  }
  StatDataAddMergeToDicSystem::OnStatDataToPlayStatDic(StatDicEnum::ClassCardPreset, record);
}

}  // namespace Tessera
