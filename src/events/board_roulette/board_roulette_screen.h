// The prize board of a festival. A light jumps between the remaining slots and stops on the one that was won.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "events/board_roulette/board_roulette_rules.h"

namespace Tessera {

class BoardRouletteItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BoardRouletteItemSlotUI";
  WIDGETS(ButtonEnum, Button_Info)
  WIDGETS(TextEnum, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Background, Set_Item_Icon, Set_Frame)
  WIDGETS(GetObjectEnum, Get_Already, Get_Selected)

  void Show(const std::string& key, const BoardRouletteRewardInfo& info);
  void SetSelected(bool isSelected);
  // Returns whether the slot is already won.
  bool OnRefresh();

  std::string SlotKey, ItemKey;
};

class BoardRouletteUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "BoardRouletteUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Button_Play)
  WIDGETS(TextEnum, Set_Event_Title, Set_Remain_Time, Set_Need_Item_Amount,
          Set_Lang_Board_Roulette_UI_Button_Play, Set_Lang_Board_Roulette_UI_Motto, Set_Won_Amount)
  WIDGETS(ImageEnum, Set_Banner, Set_Need_Item_Icon, Set_Won_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_List)
  WIDGETS(GetObjectEnum, Get_Won)

  void OnInit();
  // If no board is running, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnNewDay() { SetHeader(); }
  void OnPlayButtonClick();
  // Stops a running light and shows its prize at once.
  void OnStopPlay();

 private:
  void SetHeader();
  void SetNeedItem(const BoardRouletteInfo& info);
  void SetSlots();
  Routine RunLight();
  void ShowWon();

  SlotList<BoardRouletteItemSlotUIEntity> slots_;
  std::vector<BoardRouletteItemSlotUIEntity*> remaining_;  // slots not yet won when SetSlots last ran
  std::string wonKey_;
  RoutineHandle light_;
};

}  // namespace Tessera
