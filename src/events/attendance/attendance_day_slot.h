// A day of a calendar with its gift, and the tick that falls on it when the gift is taken.
#pragma once

#include <string>
#include <string_view>

#include "engine/action.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class AttendanceItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AttendanceItemSlotUI";
  WIDGETS(TextEnum, Set_Item_Count, Set_Day)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Today, Set_Reward_Icon, Set_Claim_Done)
  WIDGETS(GetObjectEnum, Get_Stamp)

  // A pack looks like its first item.
  void Show(int day, const std::string& dayText, std::string_view packKey, const std::string& countText);
  void SetState(bool isClaimed, bool isToday);
  // For a gift that is in the bag already: lets the tick fall, and closes the popup after it.
  Routine StampThen(Action close);

  int DayKey = 0;
};

}  // namespace Tessera
