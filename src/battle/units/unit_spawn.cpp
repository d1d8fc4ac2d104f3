#include "battle/units/unit_spawn.h"

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "battle/effects/object_entity.h"
#include "battle/effects/object_pool_manager.h"
#include "battle/show/fight_look.h"
#include "battle/stage/stage_kinds.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/player_manager.h"
#include "battle/units/speech_bubble.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_labels.h"
#include "battle/world_manager.h"
#include "companions/skins/skin_data.h"
#include "companions/skins/skin_equip.h"
#include "core/data/setting_sto.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"
#include "growth/families.h"
#include "skills/skill_behaviors.h"
#include "skills/skill_casting.h"

namespace Tessera {

namespace {

constexpr int kOwnerTeam = 0;

PlayerEntity& TakeUnit() {
  PlayerEntity& unit = *ObjectPoolManager::GetInstance().GetPrefab("Player").Get<PlayerEntity>();
  unit.OnInit();
  return unit;
}

}  // namespace

// --- Creation and release

PlayerEntity* PlayerCreateSystem::GetPlayerEntity() {
  WorldManager& world = WorldManager::GetInstance();
  if (world.PlayerEnt) return world.PlayerEnt;
  PlayerEntity& owner = TakeUnit();
  owner.IsOwner = true;
  owner.SortingGroupCom->Order = FightLook::kHeroOrder;
  owner.ObjectEnt->TeamNumber = kOwnerTeam;
  world.PlayerEnt = &owner;
  GroundRenderer& light = SceneObject::Create("Light", &owner.Object()).Add<GroundRenderer>();
  light.Picture = "Effect/Ground_Ring/Gold";
  light.Width = FightLook::kHeroLight;
  WorldObjectListSystem::SetAddList(*owner.ObjectEnt);
  return &owner;
}

PlayerEntity* PlayerCreateSystem::OnGetCreateOtherPlayerEntity() {
  return &TakeUnit();
}

PlayerEntity& SpawnFighter(const Fighter& who) {
  PlayerEntity& unit = TakeUnit();
  unit.IsPartner = who.isPartner;
  unit.ObjectEnt->TeamNumber = who.team;
  unit.SetOtherPlayerWallColliderTriggerSet();
  if (who.place) {
    unit.Object().SetWorldPosition(*who.place);
  } else {
    PlayerPositionSystem::OnSetRandPosition(unit);
  }
  PlayerSizeSystem::OnSetSize(unit, who.size);

  unit.BattleDataUse = who.numbers;
  unit.HpFactor = who.hpFactor;
  unit.BattleDataUse.SetFullHp(who.numbers.FullHp * who.hpFactor);
  PlayerWorldHpBarSystem::OnSetHpBarEntity(unit);

  SkillActiveSkillDataInsertSystem::OnSetSkillSlots(unit.PlayerSkillCom->ActiveSkillPlayList, who.skills);
  if (!who.skills.empty()) SkillAutoSkillSystem::OnSetAutoSkillUse(unit);
  SkillCoolTimeSystem::OnResetCoolTimeAllSlot(unit);
  SkillCoolTimeSystem::OnCoolTimeStartAll(unit);

  who.isPartner ? SkinEquipSystem::OnPartnerSkinEquip(unit, who.skin)
                : SkinEquipSystem::OnEquip(unit, who.skin);
  if (!who.weapon.empty()) SkinWeaponEquipSystem::OnEquipToAvatar(unit, who.weapon);
  PlayerNicknameSystem::OnSetPlayerNickname(unit, who.name);
  unit.PlayerNicknameCom->OnSetClass(AbilityFamilySystem::GetPlayerFamilyIcon());
  unit.PlayerNicknameCom->OnFadeAfter(FightLook::kNameSeconds);
  unit.RigAnimator->Rebind();
  PlayerBehaviorAnimationSystem::OnIdleForce(unit);

  WorldManager& world = WorldManager::GetInstance();
  if (who.isPartner) {
    world.PartnerPlayerEntList.push_back(&unit);
  } else {
    world.ObjectEntList.push_back(unit.ObjectEnt);
  }
  return unit;
}

void PlayerOtherPlayerClearSystem::OnAllClear() {
  const std::vector<ObjectEntity*>& objects = WorldManager::GetInstance().ObjectEntList;
  // Backwards: each release takes its unit off the list.
  for (size_t i = objects.size(); i-- > 0;)
    if (PlayerEntity* unit = objects[i]->PlayerEnt.Get(); unit && !unit->IsOwner) unit->OnRelease();
}

void PlayerSpawnSystem::OnSpawn() {
  PlayerEntity& owner = *PlayerCreateSystem::GetPlayerEntity();
  // If the hero had died, units that looked for an enemy may have removed him from the list.
  if (!WorldObjectListSystem::IsHaveList(*owner.ObjectEnt))
    WorldObjectListSystem::SetAddList(*owner.ObjectEnt);
  PlayerBehaviorAnimationSystem::OnShadowStop(owner);
  PlayerPositionSystem::OnSetPosition(owner, 0, 0);
  PlayerNicknameSystem::OnPlayerNicknameUpdate();
  // In a fight, names would cover each other, so they fade. In towns they stay visible.
  if (const StageKind& stage = StageKind::Played(); stage.hasPartners || stage.whenOtherDies) {
    owner.PlayerNicknameCom->OnFadeAfter(FightLook::kNameSeconds);
  } else {
    owner.PlayerNicknameCom->OnStay();
  }
  owner.PlayerNicknameCom->OnSetClass(AbilityFamilySystem::GetPlayerFamilyIcon());
  PlayerBehaviorAnimationSystem::OnIdleForce(owner);
  SkillActiveSlotStopSystem::OnStartSlotUse(owner);
  owner.PlayerSkillCom->BehaviorStun->OnStop();
  owner.DialogueCom->OnCloseUI();
  SkinWeaponEquipSystem::OnEquipByCurrentEquipSkinItem();
  PlayerHpSystem::OnResetHp(owner);
  PlayerWorldHpBarSystem::OnSetHpBarEntity(owner);
  PlayerPrivateDataSystem::OnSetOwner(owner);
}

void PlayerSpawnSystem::OnBehaviorStartAndObjectFind() {
  OnBehaviorStartAndObjectFind(*PlayerCreateSystem::GetPlayerEntity());
}
void PlayerSpawnSystem::OnBehaviorStartAndObjectFind(PlayerEntity& entity) {
  entity.PlayerBehaviorCom->OnStartBehavior();
  PlayerBehaviorAnimationSystem::OnFindObject(entity);
}

// --- Identity and place

void PlayerPrivateDataSystem::OnSetOwner(PlayerEntity& entity) {
  const UserInfoData* account = GetData::UserInfo();
  const PlayerTitleData* title = GetData::PlayerTitleData();
  OnSetOtherPlayer(entity, account ? account->DisplayNickname : std::string(),
                   SkinInfoDataSystem::GetEquipSkinItemKey(), title ? title->Level : 1);
}

void PlayerPrivateDataSystem::OnSetOtherPlayer(PlayerEntity& entity, std::string_view nickname,
                                               std::string_view equipSkinItemKey, int level) {
  entity.PlayerPrivateData.Nickname = nickname;
  entity.PlayerPrivateData.EquipSkinItemKey = equipSkinItemKey;
  entity.PlayerPrivateData.Level = level;
}

void PlayerPositionSystem::OnSetPosition(PlayerEntity& entity, double x, double y) {
  entity.Object().SetWorldPosition({x, y});
  entity.PlayerRigidbody->MovePosition({x, y});  // replaces a pending step
}

void PlayerPositionSystem::OnSetRandPosition(PlayerEntity& entity) {
  const double x = Chance().Between(SettingSTO::MonsterSpawnBoxStartX, SettingSTO::MonsterSpawnBoxEndX);
  OnSetPosition(entity, x,
                Chance().Between(SettingSTO::MonsterSpawnBoxStartY, SettingSTO::MonsterSpawnBoxEndY));
}

void PlayerPositionSystem::OnSetArenaPositionByOwner(PlayerEntity& entity) {
  OnSetPosition(entity, SettingSTO::ArenaOwnerPlayerStartPositionX,
                SettingSTO::ArenaOwnerPlayerStartPositionY);
}

void PlayerPositionSystem::OnSetArenaPositionOther(PlayerEntity& entity) {
  OnSetPosition(entity, SettingSTO::ArenaOtherPlayerStartPositionX,
                SettingSTO::ArenaOtherPlayerStartPositionY);
}

void PlayerPositionSystem::OnSetDungeonBattlePosition(PlayerEntity& entity) {
  const double x = Chance().Percent(50) ? SettingSTO::MonsterSpawnBoxStartX : SettingSTO::MonsterSpawnBoxEndX;
  OnSetPosition(entity, x,
                Chance().Percent(50) ? SettingSTO::MonsterSpawnBoxStartY : SettingSTO::MonsterSpawnBoxEndY);
}

void PlayerSizeSystem::OnSetSize(PlayerEntity& entity, double size) {
  entity.Object().SetScale(size);
}

void PlayerTownSystem::OnStartTownControlMode() {
  RunData<StageContainer>().isTown = true;
}
void PlayerTownSystem::OnStopTownControlMode() {
  RunData<StageContainer>().isTown = false;
}

}  // namespace Tessera
