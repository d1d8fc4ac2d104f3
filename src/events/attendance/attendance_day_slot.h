// A day in a gift calendar, with its gift.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

class AttendanceItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AttendanceItemSlotUI";
  WIDGETS(TextEnum, Set_Item_Count, Set_Day)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Today, Set_Reward_Icon, Set_Claim_Done)

  // Shows the first item of the pack.
  void Show(int day, const std::string& dayText, std::string_view packKey, const std::string& countText);
  void SetState(bool isClaimed, bool isToday);

  int DayKey = 0;
};

}  // namespace Tessera
