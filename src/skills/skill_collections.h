// Sets of skills: a set rises by a level once all its skills have come far enough, and each of its levels
// makes the hero stronger.
//
//   if (SkillCollectionCheckSystem::IsMaxLevel(key) || !SkillCollectionCheckSystem::IsPossibleUpgrade(key))
//   return; SkillCollectionRecordSystem::OnUpgradeToRecord(key);
//   StatSkillCollectionStatToDicSystem::SetCalculateToDic();
#pragma once

#include <string_view>

#include "skills/skill_tables.h"

namespace Tessera {

namespace SkillCollectionInfoSystem {
// An unknown key is reported and gives nullptr.
const SkillCollectionInfo* GetCollectionInfo(std::string_view collectionKey);
// The level that each skill needs for the set's next one.
int GetNextTargetLevel(std::string_view collectionKey, int currentSetLevel);
// The set's next level; the highest one stays.
int GetNextLevelCheckByMaxLevel(std::string_view collectionKey, int currentLevel);
}  // namespace SkillCollectionInfoSystem

namespace SkillCollectionRecordSystem {
int GetCollectionSetItemLevel(std::string_view collectionKey);
void OnUpgradeToRecord(std::string_view collectionKey);
}  // namespace SkillCollectionRecordSystem

namespace SkillCollectionCheckSystem {
bool IsMaxLevel(std::string_view collectionKey);
bool IsPossibleUpgrade(std::string_view collectionKey);
}  // namespace SkillCollectionCheckSystem

}  // namespace Tessera
