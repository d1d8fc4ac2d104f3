// Hot times: hours in which everybody earns more gold and experience, and can claim a gift.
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
// The current hot time and its key. nullptr and an empty key if there is none.
const HotTimeInfo* GetCurrentHotTimeInfo();
std::string GetCurrentHotTimeKey();
bool IsNotYetClaimGift();
void OnClaimHotTimeGift(const std::string& hotTimeKey);
}  // namespace EventHotTimeSystem

namespace StatHotTimeSystem {
// Starts and ends hot times. Called when play begins, and then once a minute.
void OnCheckSetHotTimeSTO();
}  // namespace StatHotTimeSystem

// Two buttons over the fight: one explains the hot time, the other claims its gift.
class HotTimeUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "HotTimeUI";
  WIDGETS(ButtonEnum, Button_Guide, Button_Gift)
  WIDGETS(TextEnum, Set_Time, Set_Lang_Hot_Time_UI_Button_Gift)

  void OnInit();
  // Stays closed outside hot times.
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }
  void OnGiftButtonClick();
};

}  // namespace Tessera
