#include "companions/partners/partner_fighters.h"

#include <algorithm>
#include <string>
#include <vector>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/effects/object_entity.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_spawn.h"
#include "battle/units/unit_targeting.h"
#include "battle/world_manager.h"
#include "companions/partners/partner_records.h"
#include "companions/partners/partner_weapons.h"
#include "companions/partners/partners.h"
#include "core/data/custom_log.h"
#include "engine/physics.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/tween.h"
#include "items/item_info.h"
#include "skills/skill_casting.h"
#include "skills/skill_manager.h"
#include "stats/formulas/battle_power.h"
#include "stats/sources/companion_stats.h"
#include "stats/stat_manager.h"

namespace Tessera {

namespace {

constexpr std::string_view kSkill = "Item_Skill_Active_01";

std::vector<PlayerEntity*>& Fighters() {
  return WorldManager::GetInstance().PartnerPlayerEntList;
}

Vec2 PlaceNearHero() {
  const double x = Chance().Between(-1, 1);
  return {x, Chance().Between(-1, 1)};
}

// Recalculates the partner's stats, which depend on the hero's.
void RecalculateStats(PlayerEntity& fighter, const PartnerInfo& info, int level) {
  StatPartnerStatToBattleDataSystem::OnSetPartnerBattleData(fighter, level, info.Stat_Key);
  PlayerHpSystem::OnResetHp(fighter);
  PlayerSizeSystem::OnSetSize(fighter, info.Partner_Size);
  fighter.BattleDataUse.BattlePower =
      Calculation::BattlePowerSystem::GetPartnerBattlePower(fighter.BattleDataUse, level);
  auto& powers = RunData<PartnerContainerData>().EquipPartnerBattlePowerDic;
  if (powers.size() > size_t(kMaxPartnersEquipped))
    CustomLog::DevelopWarning("More battle powers than partners");
  powers[fighter.ObjectEnt->PartnerKey] = fighter.BattleDataUse.BattlePower;
}

// Stops the partner's skills and movement from the previous stage, and moves him back to the hero.
void PutBack(PlayerEntity& fighter) {
  SkillManager::GetInstance().ActionStopEventSys.OnAllStopStartAndClear(fighter);
  SkillDashSystem::OnStopDash(fighter);
  GameTweens().Stop(*fighter.PlayerRigidbody);
  PlayerTargetObjectSystem::OnClearObjectTargeting(fighter);
  const Vec2 place = PlaceNearHero();
  PlayerPositionSystem::OnSetPosition(fighter, place.x, place.y);
  PlayerBehaviorAnimationSystem::OnIdleForce(fighter);
}

PlayerEntity& SpawnPartner(std::string_view partnerKey, const PartnerInfo& info) {
  const ItemEquipData* weapon = PartnerWeaponRecordSystem::GetEquipWeaponDataByPartnerOrNull(partnerKey);
  const std::string name = GetWord::ItemName(partnerKey);
  PlayerEntity& fighter = SpawnFighter(
      {.isPartner = true,
       .place = PlaceNearHero(),
       .skills =
           {{.IsUse = true, .SkillItemKey = std::string(kSkill), .SkillClassLevel = 1, .SkillLevel = 1}},
       .skin = info.Skin_Key,
       .weapon = weapon ? weapon->EquipItemKey : info.Weapon_Item_Key,
       .name = name});
  fighter.ObjectEnt->PartnerKey = partnerKey;
  return fighter;
}

}  // namespace

// --- Joining the fight

void PartnerSpawnSystem::OnAllPartnerSpawnAndStart() {
  for (const auto& [key, partner] : *GetData::PlayerInventoryData()->PartnerInventoryDic)
    if (partner.IsEquip) OnSpawnAndStart(key, partner);
}

void PartnerSpawnSystem::OnSpawnAndStart(std::string_view partnerKey, const ItemInventoryData& partnerData) {
  const PartnerInfo* info = PartnerInfoSystem::GetPartnerInfo(partnerKey);
  if (!info) return;
  if (PlayerEntity* fighter = GetPartnerEntityByPartnerEntList(partnerKey)) {
    PutBack(*fighter);
    return RecalculateStats(*fighter, *info, partnerData.Level);
  }
  PlayerEntity& fighter = SpawnPartner(partnerKey, *info);
  RecalculateStats(fighter, *info, partnerData.Level);
  PlayerSpawnSystem::OnBehaviorStartAndObjectFind(fighter);
}

PlayerEntity* PartnerSpawnSystem::GetPartnerEntityByPartnerEntList(std::string_view partnerKey) {
  const auto fighter = std::ranges::find_if(Fighters(), [partnerKey](const PlayerEntity* each) {
    return each->ObjectEnt->PartnerKey == partnerKey;
  });
  return fighter == Fighters().end() ? nullptr : *fighter;
}

// --- Leaving the fight

void PartnerClearSystem::OnPartnerClearAndRemove(std::string_view partnerKey) {
  PlayerEntity* fighter = PartnerSpawnSystem::GetPartnerEntityByPartnerEntList(partnerKey);
  if (!fighter) return;
  std::erase(Fighters(), fighter);
  fighter->OnRelease();
}

void PartnerClearSystem::OnPartnerAllClearAndRemove() {
  while (!Fighters().empty()) {
    PlayerEntity* fighter = Fighters().back();
    Fighters().pop_back();
    fighter->OnRelease();
  }
}

// --- Battle power

void PartnerContainerRecordBattlePowerSystem::OnRemoveBattlePowerDic(std::string_view partnerKey) {
  RunData<PartnerContainerData>().EquipPartnerBattlePowerDic.Remove(partnerKey);
}

void PartnerContainerRecordBattlePowerSystem::OnCheckEquipPartnerAndBattlerPowerDicUpdate() {
  for (PlayerEntity* fighter : Fighters()) {
    const std::string& key = fighter->ObjectEnt->PartnerKey;
    RecalculateStats(*fighter, *PartnerInfoSystem::GetPartnerInfo(key),
                     PartnerRecordSystem::GetPartnerLevel(key));
  }
  StatManager::GetInstance().WaitBattleDataSys.SetWaitBattleDataAndPower(true);
}

}  // namespace Tessera
