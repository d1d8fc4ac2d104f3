#include "growth/ability_data.h"

#include "account/documents/player_documents.h"
#include "core/data/custom_log.h"
#include "core/managers/get_data.h"

namespace Tessera {

const AbilityInfo* AbilitySTOSystem::GetAbilityInfo(std::string_view abilityKey) const {
  const AbilitySTO& table = AbilitySTO::GetInstance();
  const AbilityInfo* gold = table.GoldUpDic.Find(abilityKey);
  return gold ? gold : table.StatPointUpDic.Find(abilityKey);
}

int AbilityInventoryDataSystem::GetAbilityLevel(std::string_view abilityKey) const {
  const PlayerTitleData* title = GetData::PlayerTitleData();
  const AbilityInventoryData* ability =
      title && title->AbilityInventoryDic ? title->AbilityInventoryDic->Find(abilityKey) : nullptr;
  return ability ? ability->Level : -1;
}

const ClassCardStatInfo* AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(
    std::string_view cardStatKey) const {
  const ClassCardStatInfo* info = AbilitySTO::GetInstance().ClassCardStatInfoDic.Find(cardStatKey);
  if (!info) CustomLog::ErrorStop("GetClassCardStatInfo Fault Key : " + std::string(cardStatKey));
  return info;
}

}  // namespace Tessera
