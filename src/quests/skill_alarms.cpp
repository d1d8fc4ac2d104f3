#include "quests/skill_alarms.h"

#include <algorithm>
#include <string_view>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "quests/alarm_manager.h"
#include "skills/skill_data_info.h"

namespace Tessera {

static void ShowIfAny(NewIconObjectEnum dot, bool (*isMeant)(std::string_view skillKey)) {
  const auto& skills = *GetData::PlayerInventoryData()->SkillInventoryDic;
  const bool isPossible = std::ranges::any_of(skills, [isMeant](const auto& skill) {
    return isMeant(skill.first) && !SkillCheckSystem::IsMax(skill.first) &&
           SkillCheckSystem::IsUpgradePossible(skill.first);
  });
  if (isPossible) AlarmManager::GetInstance().NewIconAreaSys.OnShow(dot);
}

void AlarmSkillSystem::OnCheckSkillNewIcon() {
  ShowIfAny(NewIconObjectEnum::GlobalMenu_Skill, [](std::string_view) { return true; });
}
void AlarmSkillSystem::OnCheckPassiveSkillTab() {
  ShowIfAny(NewIconObjectEnum::GlobalMenu_Skill_Tab_Passive, IsPassiveSkill);
}

}  // namespace Tessera
