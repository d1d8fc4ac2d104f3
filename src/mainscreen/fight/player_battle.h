// Who takes part in a fight with other players' characters: a card for each, with the life left.
//
//   Screen<PlayerBattleUIManager>().OnOpenUI();  // once all fighters are there
//   UpdateManager::GetInstance().StageChangeEvent.Add({&list, &PlayerBattleUIManager::OnCloseUI});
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
  // Lets the gauges run to the life that is left; none for who has left the fight.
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
  // Shows everyone who is in the world now, without partners.
  void OnOpenUI();
  void OnCloseUI();

  SlotList<ArenaBattlePlayerSlotUIEntity> playerSlotList;

 private:
  Routine FollowHp();
  RoutineHandle hpMonitorHandle_;
};

}  // namespace Tessera
