// The map of the castles, and a window with the ten wanted posters of one castle. Each poster is a mission.
// Only the castle with the next mission can be opened, and only that mission can be played.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct WantedAreaRowData;

class WantedAreaSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WantedAreaSlotUI";
  WIDGETS(ButtonEnum, Button_Castle)
  WIDGETS(TextEnum, Set_Castle_Name)
  WIDGETS(ImageEnum, Set_Castle)
  WIDGETS(GetObjectEnum, Get_Current, Get_Clear, Get_Lock)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string AreaKey;
};

class WantedMissionSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "WantedMissionSlotUI";
  WIDGETS(ButtonEnum, Button_Select)
  WIDGETS(TextEnum, Set_Remain_Count, Set_Castle_Sub_Name)
  WIDGETS(ImageEnum, Set_Castle_Icon)
  WIDGETS(GetObjectEnum, Get_Selected, Get_Lock)

  void Show(const WantedAreaRowData& mission);

  int CastleIndex = 0;
};

class ContentWantedUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentWantedUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, BackWall_Win_Area, Button_Cancel, Button_Attack)
  WIDGETS(TextEnum, Set_Lang_Content_Wanted_UI_Title, Set_Area_Name, Set_Win_Castle_Name,
          Set_Lang_Content_Wanted_UI_Info_Title, Set_Win_Castle_Boss_Name, Set_Win_Castle_Desc,
          Set_Win_Castle_Stage, Set_Lang_Content_Wanted_UI_Info_Reward, Set_First_Reward_Amount,
          Set_Second_Reward_Amount, Set_Lang_Content_Wanted_UI_Button_Attack)
  WIDGETS(ImageEnum, Set_Boss, Set_First_Reward_Icon, Set_First_Reward_Ground, Set_Second_Reward_Icon,
          Set_Second_Reward_Ground)
  WIDGETS(SlotContentEnum, Slot_Content_Castle, Slot_Content_Mission)
  WIDGETS(WindowEnum, Window_Area)

  void OnInit();
  // If the missions are still locked, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  // Opens the posters of a castle. Without a key, selects the next mission and its castle.
  void OnOpenWindowAreaUI(std::string_view castleKey = {});
  void OnCloseWindowAreaUI() { area_.Close(); }

  SlotList<WantedAreaSlotUIEntity> MainCastleSlotList;
  SlotList<WantedMissionSlotUIEntity> MissionSlotList;

 private:
  void ShowMissions();
  void ShowPoster();
  void OnCastleMissionSelectButtonClick(int castleIndex);
  void OnAttackCastleButtonClick();

  ScreenWindow area_;
};

}  // namespace Tessera
