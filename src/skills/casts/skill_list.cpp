// Maps each active skill except the dash to its behaviour. A new skill needs a row here, and a class only if
// its movement, hits or effects are special.
#include <cstdlib>

#include "battle/effects/effect_table.h"
#include "battle/units/player_entity.h"
#include "engine/scene_object.h"
#include "engine/view/effect_renderer.h"
#include "engine/view/world_view.h"
#include "skills/casts/area_skills.h"
#include "skills/casts/dash_skills.h"
#include "skills/casts/thrown_skills.h"

namespace Tessera {

namespace {

using EffectAt = AreaSkillRow::EffectAt;
using Motion = AreaSkillRow::Motion;

// clang-format off
constexpr AreaSkillRow kCircleAttackLightning{
    .box = {3, 1.2}, .effect = "Effect_Skill_2_Attack_Dash", .isMirrored = true, .sound = "Sound_Skill_02",
    .motion = Motion::Rush, .rush = {2, 1.5, .5}};
constexpr AreaSkillRow SkillBehaviorSquareRushAttack{
    .box = {3, 1.2}, .effect = "Effect_Skill_3_Attack_Skill_Dash", .effectAt = EffectAt::Body,
    .sound = "Sound_Skill_03", .motion = Motion::Rush, .rush = {0, 3, .8}};
constexpr AreaSkillRow kSlashShot{
    .box = {3, 1.5}, .effect = "Effect_Skill_4_Slash_Shot", .sound = "Sound_Skill_04"};
constexpr AreaSkillRow SkillBehaviorDashAttackDamageUp{
    .box = {3, 1.3}, .effect = "Effect_Skill_5_Dash_Attack_Damage", .isMirrored = true,
    .sound = "Sound_Skill_05", .motion = Motion::Magic};
constexpr AreaSkillRow SkillBehaviorAttackContinueDamage{
    .box = {4, 2}, .effect = "Effect_Skill_6_Attack_Continue_Damage", .isMirrored = true,
    .sound = "Sound_Skill_06"};
constexpr AreaSkillRow SkillBehaviorGravityAttack{
    .radius = 2, .isFollowing = true, .effect = "Effect_Skill_8_Gravity_Attack", .effectAt = EffectAt::Body,
    .sound = "Sound_Skill_08"};
constexpr AreaSkillRow SkillBehaviorSpaceAttack{
    .radius = 2.25, .isFollowing = true, .effect = "Effect_Skill_10_Space_Attack", .effectAt = EffectAt::Body,
    .lateSounds = {"Sound_Skill_10_1", "Sound_Skill_10_1"}};
constexpr AreaSkillRow SkillBehaviorTargetAttack{
    .radius = 2.25, .effect = "Effect_Skill_12_Target_Attack", .effectAt = EffectAt::EachHit,
    .lateSounds = {"Sound_Skill_12_1", "Sound_Skill_12_2"}};
constexpr AreaSkillRow SkillBehaviorSwordDrop{
    .radius = 2, .effect = "Effect_Skill_13_Sword_Drop", .sound = "Sound_Skill_13"};
// clang-format on

template <class Behavior>
SkillBehaviorBase& Make(SceneObject& unit) {
  return unit.Add<Behavior>();
}
template <const AreaSkillRow& row, class Behavior = AreaSkill>
SkillBehaviorBase& Strike(SceneObject& unit) {
  return unit.Add<Behavior>(row);
}

struct SkillRow {
  std::string_view key;
  SkillBehaviorBase& (*make)(SceneObject& unit);
};
constexpr SkillRow kSkills[] = {
    {"Item_Skill_Active_02", Strike<kCircleAttackLightning, SkillBehaviorCircleAttackLightning>},
    {"Item_Skill_Active_03", Strike<SkillBehaviorSquareRushAttack>},
    {"Item_Skill_Active_04", Strike<kSlashShot, SkillBehaviorSlashShot>},
    {"Item_Skill_Active_05", Strike<SkillBehaviorDashAttackDamageUp>},
    {"Item_Skill_Active_06", Strike<SkillBehaviorAttackContinueDamage>},
    {"Item_Skill_Active_07", Make<SkillBehaviorSwordThrowDamage>},
    {"Item_Skill_Active_08", Strike<SkillBehaviorGravityAttack>},
    {"Item_Skill_Active_09", Make<SkillBehaviorTornadoTracker>},
    {"Item_Skill_Active_10", Strike<SkillBehaviorSpaceAttack>},
    {"Item_Skill_Active_11", Make<SkillBehaviorSpeedTeleportDash>},
    {"Item_Skill_Active_12", Strike<SkillBehaviorTargetAttack>},
    {"Item_Skill_Active_13", Strike<SkillBehaviorSwordDrop>},
};

const SkillRow* Find(std::string_view skillKey) {
  for (const SkillRow& row : kSkills)
    if (row.key == skillKey) return &row;
  return nullptr;
}

}  // namespace

bool IsSkillWithBehavior(std::string_view skillKey) {
  return Find(skillKey) != nullptr;
}

void ExpectSkill(std::string_view skillKey) {
  // "Item_Skill_Active_05" has the effects "Effect_Skill_5_...".
  const int number = std::atoi(std::string(skillKey.substr(skillKey.rfind('_') + 1)).c_str());
  const std::string effects = "Effect_Skill_" + std::to_string(number) + "_";
  for (const auto& [key, info] : EffectSTO::GetInstance().EffectInfoDic)
    if (const Effect* effect = key.starts_with(effects) ? Effect::Find(info.Prefab_Name) : nullptr)
      for (const EffectLayer& layer : effect->layers) GameWorldView().Expect(layer.frames);
}

SkillBehaviorBase* AddSkillBehavior(PlayerEntity& entity, std::string_view skillKey) {
  const SkillRow* row = Find(skillKey);
  if (!row) return nullptr;
  SkillBehaviorBase& behavior = row->make(entity.Object());
  behavior.OnInit(entity, skillKey);
  return &behavior;
}

}  // namespace Tessera
