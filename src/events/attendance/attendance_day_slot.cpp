#include "events/attendance/attendance_day_slot.h"

#include "items/item_packs.h"
#include "items/popups/item_look.h"

namespace Tessera {

void AttendanceItemSlotUIEntity::Show(int day, const std::string& dayText, std::string_view packKey,
                                      const std::string& countText) {
  DayKey = day;
  TextUIDic[TextEnum::Set_Day].Set(dayText);
  TextUIDic[TextEnum::Set_Item_Count].Set(countText);
  ImageUIic[ImageEnum::Set_Reward_Icon].Set(ItemPackSystem::GetFirstItemIcon(packKey));
  ImageUIic[ImageEnum::Set_Item_Background].Set(
      GradeBackground("Kit/Tile_", ItemPackSystem::GetFirstItemKey(packKey)));
}

void AttendanceItemSlotUIEntity::SetState(bool isClaimed, bool isToday) {
  ImageUIic[ImageEnum::Set_Claim_Done].SetActive(isClaimed);
  ImageUIic[ImageEnum::Set_Today].SetActive(isToday && !isClaimed);
}

}  // namespace Tessera
