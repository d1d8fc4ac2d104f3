#include "mainscreen/fight/player_battle.h"

#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/skins/avatar_looks.h"
#include "core/screens/rolling_gauge.h"

namespace Tessera {

namespace {
constexpr size_t kMaxFighters = 8;
}

// --- A card

void ArenaBattlePlayerSlotUIEntity::OnInit(PlayerEntity& fighter) {
  fighter_ = &fighter;
  const PlayerPrivateData& who = fighter.PlayerPrivateData;
  TextLegacyUIDic[TextEnum::Set_Nickname].Set(who.Nickname);
  TextUIDic[TextEnum::Set_Rank].Set(std::to_string(who.Level));
  ImageUIic[ImageEnum::Set_Profile_Icon].Set(SkinProfileSystem::GetSkinProfileSprite(who.EquipSkinItemKey));
  GetObjectUIDic[GetObjectEnum::Get_Owner].SetActive(fighter.IsOwner);
}

void ArenaBattlePlayerSlotUIEntity::OnUpdateHp() {
  const PlayerEntity* fighter = fighter_.Get();
  const double share = fighter ? fighter->BattleDataUse.GetHpFillAmount() : 0;
  constexpr double kLife = .1, kLost = .5;
  if (auto* life = GetObjectUIDic[GetObjectEnum::Get_Gauge_Slider].Get<Slider>())
    AnimateGauge(*life, share, kLife);
  if (auto* lost = GetObjectUIDic[GetObjectEnum::Get_Gauge_Slider_White].Get<Slider>())
    AnimateGauge(*lost, share, kLost);
}

// --- The list

void PlayerBattleUIManager::OnInit() {
  playerSlotList.Prepare(SlotContentUIDic[SlotContentEnum::Slot_Content_Player], kMaxFighters);
}

void PlayerBattleUIManager::OnOpenUI() {
  std::vector<PlayerEntity*> fighters;
  for (const ObjectEntity* each : WorldManager::GetInstance().ObjectEntList)
    if (each->PlayerEnt && each->PartnerKey.empty() && fighters.size() < kMaxFighters)
      fighters.push_back(each->PlayerEnt.Get());
  playerSlotList.Show(
      SlotContentUIDic[SlotContentEnum::Slot_Content_Player], fighters,
      [](ArenaBattlePlayerSlotUIEntity& card, PlayerEntity* fighter) { card.OnInit(*fighter); });
  SetActive(true);
  RestartRoutine(hpMonitorHandle_, FollowHp(), this);
}

Routine PlayerBattleUIManager::FollowHp() {
  for (;;) {
    for (size_t i = 0; i < playerSlotList.Count(); ++i) playerSlotList[i].OnUpdateHp();
    co_await Seconds(.3);
  }
}

void PlayerBattleUIManager::OnCloseUI() {
  hpMonitorHandle_.Stop();
  SetActive(false);
}

}  // namespace Tessera
