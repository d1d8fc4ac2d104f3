#include "battle/stage/beginner_helpers.h"

#include <algorithm>
#include <sstream>

#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_spawn.h"
#include "companions/skin_equip.h"
#include "core/text/get_word.h"
#include "engine/random.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "mainscreen/world_manager.h"
#include "skills/skill_casting.h"

namespace Tessera {

namespace {

constexpr int kHelpers = 5;
constexpr double kHelperSize = .75;  // they must not hide the hero and his enemies
constexpr double kNameSeconds = 3;
// All strike at the nearest enemy: each keeps to a side of its own.
constexpr Vec2 kAside[kHelpers] = {{-.5, .9}, {.6, .6}, {-.8, -.7}, {.7, -.9}, {.1, 1.5}};

std::vector<std::string> HelperNames() {
  std::vector<std::string> names;
  std::istringstream text(GetWord::Key("Lang_Stage_Beginner_Helpers_Names"));
  for (std::string name; std::getline(text, name, '/');) names.push_back(name);
  names.resize(kHelpers, "Guider");
  return names;
}

std::string TwoDigits(std::string_view prefix, int number) {
  return std::string(prefix) + char('0' + number / 10) + char('0' + number % 10);
}

}  // namespace

void StageBeginnerHelperSystem::OnSetFiveHelpers(int stageLevel) {
  helperIdList_.clear();
  const std::vector<std::string> names = HelperNames();
  for (int i = 1; i <= kHelpers; ++i) {
    PlayerEntity& helper = GetGuidePlayer(stageLevel);
    helperIdList_.push_back(helper.ObjectEnt->ObjectInstanceId);
    const bool isLeader = i == 1;
    isLeader ? SetSkillUseByPlayer(helper) : SetSkillNotUseByPlayer(helper);
    SkinEquipSystem::OnEquip(helper,
                             isLeader ? "Item_Skin_Guide_01" : TwoDigits("Item_Skin_Player_Class_", i));
    SkinWeaponEquipSystem::OnEquipToAvatar(helper,
                                           TwoDigits("Item_Weapon_", isLeader ? 5 : Chance().Whole(5, 20)));
    PlayerNicknameSystem::OnSetPlayerNickname(helper, names[size_t(i - 1)]);
    helper.PlayerNicknameCom->OnFadeAfter(kNameSeconds);
    helper.SortingGroupCom->Aside = kAside[i - 1];
  }
}

PlayerEntity& StageBeginnerHelperSystem::GetGuidePlayer(int stageLevel) {
  PlayerEntity& helper = *PlayerCreateSystem::OnGetCreateOtherPlayerEntity();
  helper.RigAnimator->Rebind();
  PlayerBehaviorAnimationSystem::OnIdleForce(helper);
  WorldObjectTagSystem::OnSetTag(helper.Object(), TagEnum::ObjectEntity);
  WorldObjectListSystem::SetAddList(*helper.ObjectEnt);
  PlayerObjectEntityTeamNumberSystem::OnSetTeamNumber(*helper.ObjectEnt, 0);
  helper.SetOtherPlayerWallColliderTriggerSet();
  PlayerPositionSystem::OnSetRandPosition(helper);
  PlayerSizeSystem::OnSetSize(helper, kHelperSize);
  OnSetBattleData(helper.BattleDataUse, stageLevel);
  helper.PlayerBehaviorCom->OnStartBehavior();
  PlayerBehaviorAnimationSystem::OnFindObject(helper);
  return helper;
}

void StageBeginnerHelperSystem::OnSetBattleData(BattleData& battleData, int stageLevel) {
  const auto perLevel = [&](double lowest, double highest) {
    return Chance().Between(lowest, highest) * stageLevel;
  };
  battleData = BattleData();
  battleData.NormalDamage = perLevel(200, 250);
  battleData.CriticalDamage = perLevel(250, 300);
  battleData.CriticalChance = .1;
  battleData.SuperCriticalDamage = perLevel(300, 350);
  battleData.SuperCriticalChance = .01;
  battleData.AttackSpeed = 1;
  battleData.MoveSpeed = Chance().Between(3, 5);
  battleData.AttackDelay = .1;
  battleData.AttackRange = 3;
  battleData.FullHp = battleData.CurrentHp = Chance().Whole(1'000'000, 99'999'999);
}

void StageBeginnerHelperSystem::SetSkillUseByPlayer(PlayerEntity& otherPlayer) {
  ActiveSkillRowData dash;
  dash.SkillItemKey = "Item_Skill_Active_01";
  dash.IsUse = true;
  dash.SkillClassLevel = dash.SkillLevel = 1;
  SkillActiveSkillDataInsertSystem::OnSetSkillSlots(otherPlayer.PlayerSkillCom->ActiveSkillPlayList, {dash});
  SkillAutoSkillSystem::OnSetAutoSkillUse(otherPlayer);
  SkillCoolTimeSystem::OnResetCoolTimeAllSlot(otherPlayer);
  SkillCoolTimeSystem::OnCoolTimeStartAll(otherPlayer);
}

void StageBeginnerHelperSystem::SetSkillNotUseByPlayer(PlayerEntity& otherPlayer) {
  SkillAutoSkillSystem::OnSetAutoSkillNotUse(otherPlayer);
}

void StageBeginnerHelperSystem::OnClearHelpers() {
  const std::vector<ObjectEntity*>& world = WorldManager::GetInstance().ObjectEntList;
  for (const int id : std::exchange(helperIdList_, {})) {
    const auto found = std::ranges::find(world, id, &ObjectEntity::ObjectInstanceId);
    if (found != world.end()) (*found)->PlayerEnt->OnRelease();
  }
}

}  // namespace Tessera
