// The shortcuts on the play screen: menu, mail, quests and settings at the top, the others in a column at
// each side, and the menu window with further destinations. A button doesn't check whether its screen may
// open: the screen does.
#pragma once

#include <string>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/resources.h"

namespace Tessera {

struct MainMenuInfo {
  std::string Icon_Address, Name_Language_Key;
  RECORD_FIELDS(Icon_Address, Name_Language_Key)
};

// The entries of the menu window, in the order in which they appear there.
struct MainMenuSTO : Table<MainMenuSTO> {
  static constexpr std::string_view kName = "MainMenuSTO";
  OrderedMap<std::string, MainMenuInfo> MainMenuInfoDic;
  RECORD_FIELDS(MainMenuInfoDic)
};

// Shows the buttons that come and go, such as those of events, only while they are needed. Also updates the
// red dots of the seven-day gifts and quests.
namespace OpenStartUISystem {
void OnStartCheck();
}  // namespace OpenStartUISystem

class MainIconMenuSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "MainIconMenuSlotUI";
  WIDGETS(ButtonEnum, Button_Go)
  WIDGETS(TextEnum, Set_Menu_Text)
  WIDGETS(ImageEnum, Set_Menu_Icon)
};

class MainIconUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "MainIconUI";
  WIDGETS(ButtonEnum, Quest_Button, Postbox_Button, Setting_Button, Pass_Button, Ranking_Button,
          Gold_King_Button, Chat_Button, Shop_Button, Roulette_Button, Exchange_Event_Button,
          Board_Roulette_Event_Button, Attendance_Pass_Event_Button, Seven_Day_Event_Button,
          Button_Event_Shop, Button_Event_Dice_Marble, Button_Seven_Day_Quest, Button_Novice_Event,
          Helper_Button, Pet_Button, Town_Button, Battle_Field_Button, Menu_Button, Button_Menu_Close)
  WIDGETS(TextEnum, Set_Helper_Timer, Set_Helper_Count)
  WIDGETS(SlotContentEnum, Slot_Content_Menu)
  WIDGETS(WindowEnum, Window_Main, Window_Menu)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay() { OpenStartUISystem::OnStartCheck(); }

  void OnShowButton(ButtonEnum button, bool isShown) { ButtonUIDic[button].SetActive(isShown); }
  // In the town, the button to the battlefield replaces the button to the town.
  void OnButtonTownMode() { SetTown(true); }
  void OnButtonBattleFieldMode() { SetTown(false); }

  void OnOpenMenuWindowUI();
  void OnCloseMenuWindowUI() { menu_.Close(); }
  bool IsMenuWindowOpen() const { return menu_.IsOpen(); }

 private:
  void SetMenuSlots();
  void OnGoButton(const std::string& menuKey);
  void SetTown(bool isTown);

  ScreenWindow menu_;
};

}  // namespace Tessera
