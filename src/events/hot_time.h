// Hours in which everybody earns more gold and experience, with a gift for who is there.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "events/event_table.h"

namespace Tessera {

namespace StatDicEnum {
inline constexpr std::string_view HotTime = "HotTime";
}  // namespace StatDicEnum

namespace EventHotTimeSystem {
bool IsNowHotTime();
// The window that the clock stands in; nullptr and blank outside of all.
const HotTimeInfo* GetCurrentHotTimeInfo();
std::string GetCurrentHotTimeKey();
bool IsNotYetClaimGift();
void OnClaimHotTimeGift(const std::string& hotTimeKey);
}  // namespace EventHotTimeSystem

namespace StatHotTimeSystem {
// When play begins and once a minute: begins a hot time, and ends it.
void OnCheckSetHotTimeSTO();
}  // namespace StatHotTimeSystem

// The banner over the fight.
class HotTimeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "HotTimeUI";
  WIDGETS(ButtonEnum, Button_Guide, Button_Gift)
  WIDGETS(TextEnum, Set_Time, Set_Lang_Hot_Time_UI_Button_Gift)

  void OnInit();
  // Stays away outside of hot times.
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }
  void OnGiftButtonClick();
};

}  // namespace Tessera
