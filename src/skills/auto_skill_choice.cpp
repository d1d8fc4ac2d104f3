#include "skills/auto_skill_choice.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "core/data/player_prefs_system.h"
#include "core/managers/data_manager.h"
#include "engine/preferences.h"
#include "skills/skill_casting.h"

namespace Tessera {

std::string AutoSkillUseClientSaveLoadSystem::GetPlayerPrefKey() {
  const UserInfoData* userInfo = GetData::UserInfo();
  return std::string(EnumName(PlayerPrefsEnum::AutoSkill)) + "@" + (userInfo ? userInfo->PlayfabId : "") +
         "@" + std::to_string(DataManager::GetInstance().UseServerNo);
}

void AutoSkillUseClientSaveLoadSystem::OnUseAutoSkill() {
  GamePreferences().SetInt(GetPlayerPrefKey(), 1);
}
void AutoSkillUseClientSaveLoadSystem::OnNotUseAutoSkill() {
  GamePreferences().SetInt(GetPlayerPrefKey(), 0);
}

void AutoSkillUseClientSaveLoadSystem::OnFirstSetAutoSkillUse() {
  const std::string key = GetPlayerPrefKey();
  if (!GamePreferences().Has(key)) OnNotUseAutoSkill();
  if (GamePreferences().GetInt(key) == 1) SkillAutoUseSystem::OnStartSkillAutoUse();
}

}  // namespace Tessera
