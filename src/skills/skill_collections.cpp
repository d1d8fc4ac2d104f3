#include "skills/skill_collections.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "core/data/custom_log.h"
#include "growth/growth_records.h"
#include "skills/skill_data_info.h"

namespace Tessera {

const SkillCollectionInfo* SkillCollectionInfoSystem::GetCollectionInfo(std::string_view collectionKey) {
  const SkillCollectionInfo* info = SkillSTO::GetInstance().SkillCollectionInfoDic.Find(collectionKey);
  if (!info) CustomLog::ErrorStop("GetCollectionInfo Fault Key : " + std::string(collectionKey));
  return info;
}

int SkillCollectionInfoSystem::GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel) {
  const SkillCollectionInfo* info = GetCollectionInfo(collectionKey);
  if (!info) return 0;
  return currentSetLevel == 0 ? info->Start_Level : currentSetLevel * info->Level_Section;
}

int SkillCollectionInfoSystem::GetNextLevelCheckByMaxLevel(std::string_view collectionKey, int currentLevel) {
  const SkillCollectionInfo* info = GetCollectionInfo(collectionKey);
  return info && currentLevel < info->Section_Level_Max ? currentLevel + 1 : currentLevel;
}

int SkillCollectionRecordSystem::GetCollectionSetItemLevel(std::string_view collectionKey) {
  const CollectionMaterialRowData* set =
      GetData::PlayerCollectionData()->CollectionSkillDic->Find(collectionKey);
  return set ? set->Level : 0;
}

void SkillCollectionRecordSystem::OnUpgradeToRecord(std::string_view collectionKey) {
  CollectionMaterialRowData& set = (*GetData::PlayerCollectionData()->CollectionSkillDic)[collectionKey];
  set.ItemKey = collectionKey;
  ++set.Level;
}

bool SkillCollectionCheckSystem::IsMaxLevel(std::string_view collectionKey) {
  const SkillCollectionInfo* info = SkillCollectionInfoSystem::GetCollectionInfo(collectionKey);
  return !info ||
         SkillCollectionRecordSystem::GetCollectionSetItemLevel(collectionKey) >= info->Section_Level_Max;
}

bool SkillCollectionCheckSystem::IsPossibleUpgrade(std::string_view collectionKey) {
  const SkillCollectionInfo* info = SkillCollectionInfoSystem::GetCollectionInfo(collectionKey);
  if (!info) return false;
  const int needed = SkillCollectionInfoSystem::GetNextTargetLevel(
      collectionKey, SkillCollectionRecordSystem::GetCollectionSetItemLevel(collectionKey));
  return std::ranges::all_of(info->Collection_Item_Keys, [needed](const std::string& skillKey) {
    return SkillDataInfoSystem::GetSkillLevel(skillKey) >= needed;
  });
}

}  // namespace Tessera
