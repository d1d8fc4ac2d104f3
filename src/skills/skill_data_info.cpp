#include "skills/skill_data_info.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "core/data/custom_log.h"

namespace Tessera {

const ActiveSkillInfo& SkillDataInfoSystem::GetActiveSkillInfo(std::string_view skillKey) {
  static const ActiveSkillInfo none;
  if (const ActiveSkillInfo* info = SkillSTO::GetInstance().ActiveDic.Find(skillKey)) return *info;
  CustomLog::ErrorStop("Key Fault Skill > " + std::string(skillKey));
  return none;
}

const PassiveSkillInfo* SkillDataInfoSystem::GetPassiveSkillInfo(std::string_view skillKey) {
  const PassiveSkillInfo* info = SkillSTO::GetInstance().PassiveDic.Find(skillKey);
  if (!info) CustomLog::ErrorStop("Key Fault Skill > " + std::string(skillKey));
  return info;
}

int SkillDataInfoSystem::GetSkillLevel(std::string_view skillItemKey) {
  const PlayerInventoryData* items = GetData::PlayerInventoryData();
  const ItemInventoryData* skill =
      items && items->SkillInventoryDic ? items->SkillInventoryDic->Find(skillItemKey) : nullptr;
  if (skill) return skill->Level;
  CustomLog::ErrorStop("GetSkillLevel Fault Key : " + std::string(skillItemKey));
  return 0;
}

}  // namespace Tessera
