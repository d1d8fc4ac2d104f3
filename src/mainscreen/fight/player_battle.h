// The fighters in a fight with other players' characters: a card for each, with the remaining life.
//
//   PlayerBattleUIManager& fighters = Screen<PlayerBattleUIManager>();
//   fighters.OnOpenUI();  // once all fighters are there
//   UpdateManager::GetInstance().StageChangeEvent.Add({&fighters, &PlayerBattleUIManager::OnCloseUI});
#pragma once

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class PlayerEntity;

class ArenaBattlePlayerSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ArenaBattlePlayerSlotUI";
  WIDGETS(TextEnum, Set_Rank, Set_Nickname)
  WIDGETS(ImageEnum, Set_Profile_Icon)
  WIDGETS(GetObjectEnum, Get_Gauge_Slider, Get_Gauge_Slider_White, Get_Owner)

  void OnInit(PlayerEntity& fighter);
  // Animates the gauges to the fighter's remaining life. They become empty if the fighter has left.
  void OnUpdateHp();

 private:
  Handle<PlayerEntity> fighter_;
};

class PlayerBattleUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PlayerBattleUI";
  WIDGETS(SlotContentEnum, Slot_Content_Player)
  WIDGETS(WindowEnum, Window_Player_List)

  void OnInit();
  // Lists the players' characters that are on the field now: at most eight, and no partners.
  void OnOpenUI();
  void OnCloseUI();

  SlotList<ArenaBattlePlayerSlotUIEntity> playerSlotList;

 private:
  Routine FollowHp();
  RoutineHandle hpMonitorHandle_;
};

}  // namespace Tessera
