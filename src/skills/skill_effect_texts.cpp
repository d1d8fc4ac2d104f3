#include "skills/skill_effect_texts.h"

#include "core/numbers/number_system.h"
#include "core/text/get_word.h"
#include "skills/skill_damage.h"
#include "skills/skill_data_info.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/stat_texts.h"

namespace Tessera {

namespace {

void Fill(std::string& text, std::string_view place, const std::string& value) {
  const std::string mark = "{" + std::string(place) + "}";
  for (size_t at = 0; (at = text.find(mark, at)) != std::string::npos; at += value.size())
    text.replace(at, mark.size(), value);
}

std::string GetActiveEffectText(std::string_view skillItemKey, int skillLevel) {
  using namespace Calculation::CalculationSkillStatSystem;
  const ActiveSkillInfo& info = SkillDataInfoSystem::GetActiveSkillInfo(skillItemKey);
  const int hits = SkillAttackReplayCountSystem::GetReplayCount(skillItemKey);
  std::string text = GetWord::Key(info.Skill_Effect_Language_Key);
  Fill(text, "Hit_Count", std::to_string(hits));
  Fill(
      text, "AllDamagePer",
      StatUnitSystem::GetSkillValueConvertTotUnitNumber(
          GetActiveSkillDamageStatValue(skillItemKey, skillLevel) * hits, SkillTargetStatEnum::AllDamagePer));
  Fill(text, "Cool_Time_Seconds", NumberSystem::Decimal(info.Cool_Time_Seconds, 2));
  return text;
}

std::string GetPassiveEffectText(std::string_view skillItemKey, int skillLevel) {
  using namespace Calculation::CalculationSkillStatSystem;
  const PassiveSkillInfo* info = SkillDataInfoSystem::GetPassiveSkillInfo(skillItemKey);
  if (!info) return "";
  std::string text = GetWord::Key(info->Skill_Effect_Language_Key);
  Fill(text, EnumName(info->Stat_Type),
       StatUnitSystem::GetStatValueAddUnitNumber(
           info->Stat_Type,
           GetPassiveSkillValue(info->Stat_Type, info->Start_Value, info->Upgrade_Per, skillLevel)));
  return text;
}

}  // namespace

std::string SkillEffectTextSystem::GetSkillLevelEffectText(std::string_view skillItemKey, int skillLevel) {
  if (IsActiveSkill(skillItemKey)) return GetActiveEffectText(skillItemKey, skillLevel);
  return IsPassiveSkill(skillItemKey) ? GetPassiveEffectText(skillItemKey, skillLevel) : "";
}

}  // namespace Tessera
