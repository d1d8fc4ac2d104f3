// The screen of the attendance pass. Each day has two rewards. Opening the screen counts as today's visit.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "events/attendance/attendance_table.h"

namespace Tessera {

class AttendancePassRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AttendancePassRewardSlotUI";
  WIDGETS(ButtonEnum, Button_Free_Info, Button_Paid_Info, Button_Claim)
  WIDGETS(TextEnum, Set_Day, Set_Free_Reward_Amount, Set_Paid_Reward_Amount, Set_Button_Claim)
  WIDGETS(ImageEnum, Set_Free_Reward_Ground, Set_Free_Reward_Icon, Set_Paid_Reward_Ground,
          Set_Paid_Reward_Icon)
  WIDGETS(GetObjectEnum, Get_Free_Claim, Get_Particle_Slot, Get_Paid_Claim, Get_Paid_Lock, Get_Not_Open)

  void Show(std::string_view passKey, const AttendancePassRewardData& row);

  int DayKey = 0;
  std::string FreeItemKey, PaidItemKey;
};

class AttendancePassUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AttendancePassUI";
  WIDGETS(ButtonEnum, Tap_Close, Button_Pass_Purchase, Button_Close, Button_All_Claim)
  WIDGETS(TextEnum, Set_Lang_Attendance_Pass_UI_Title, Set_Button_Purchase,
          Set_Lang_Attendance_Pass_UI_Notice_Term, Set_Lang_Attendance_Pass_UI_Col_Day,
          Set_Lang_Attendance_Pass_UI_Col_Default_Reward, Set_Lang_Attendance_Pass_UI_Col_Super_Reward,
          Set_Lang_Attendance_Pass_UI_Col_Claim, Set_Desc, Set_Lang_Attendance_Pass_UI_Button_All_Claim)
  WIDGETS(ImageEnum, Set_Banner)
  WIDGETS(SlotContentEnum, Slot_Content_Reward)
  WIDGETS(GetObjectEnum, Get_Scroll_Rect)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay() { OnRefreshUI(); }
  void OnSlotClaimButtonClick(int day);
  void OnAllClaimButtonClick();
  void OnAttendancePassPurchaseButtonClick();

  SlotList<AttendancePassRewardSlotUIEntity> PassRewardSlotList;

 private:
  // Closes the screen if no pass is running. Otherwise also counts today's visit.
  void OnRefreshUI();
  void ScrollToOpenDay();

  std::string shownPass_;
};

}  // namespace Tessera
