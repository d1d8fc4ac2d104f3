// The list of blessings beside the fight, and the popup in which the player activates them.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class BuffInventoryItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BuffInventoryItemSlotUI";
  WIDGETS(ButtonEnum, Ad_Button)
  WIDGETS(TextEnum, Set_Buff_Description, Set_Buff_Effect, Set_Duration_Time, Set_Daily_Limit,
          Set_Remain_Time)
  WIDGETS(ImageEnum, Set_Buff_Icon)
  WIDGETS(GetObjectEnum, Get_Active_Buff)

  void Show(std::string_view buffKey);
  void ShowRemainTime();

  std::string EntityKey;
};

class BuffInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BuffInventoryUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button)
  WIDGETS(TextEnum, Set_Lang_Buff_Inventory_UI_Title, Set_Lang_Buff_Inventory_UI_Notice)
  WIDGETS(SlotContentEnum, Slot_Content_Inventory)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay() { ShowBuffs(); }
  void OnAdSlotButtonClick(const std::string& buffKey);
  void OnAdShowComplete(std::string_view buffKey);

 private:
  void ShowBuffs();
  Routine WatchRemainTime();

  SlotList<BuffInventoryItemSlotUIEntity> slots_;
  RoutineHandle watch_;
};

class BuffInventoryMiniSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BuffInventoryMiniSlotUI";
  WIDGETS(ButtonEnum, Button_Inventory)
  WIDGETS(TextEnum, Set_Count, Set_Name)
  WIDGETS(ImageEnum, Set_Icon)
  WIDGETS(GetObjectEnum, Get_Active_Buff)

  void Show(std::string_view buffKey);
  void ShowRemainTime();

  std::string EntityKey;
};

class BuffMiniInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BuffMiniInventoryUI";
  WIDGETS(SlotContentEnum, Slot_Content_Mini)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }
  // Call whenever a blessing begins or ends.
  void OnRefreshUI();

 private:
  Routine WatchRemainTime();

  SlotList<BuffInventoryMiniSlotUIEntity> slots_;
  RoutineHandle buffTimeUpdateHandle_;
};

}  // namespace Tessera
