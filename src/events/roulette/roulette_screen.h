// Orben's roulette: a light runs around sixteen slots and stops on the one that was won. Sets of 10 or 50
// plays show their rewards at once. Single plays can also repeat automatically.
#pragma once

#include <array>
#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "engine/routine.h"
#include "events/roulette/roulette_rules.h"

namespace Tessera {

class RouletteItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RouletteItemSlotUI";
  WIDGETS(ButtonEnum, Button_Item_Info)
  WIDGETS(TextEnum, Set_Item_Amount)
  WIDGETS(ImageEnum, Set_Item_Icon, Set_Background)
  WIDGETS(GetObjectEnum, Get_Select, Get_Overlap)

  void Show(const RouletteRowData& row);
  void SetLit(bool isLit);
  // Updates IsSoldOut: whether the player already has the item and can't win it again.
  void OnCheckOverlap();

  bool IsSoldOut = false;

 private:
  RouletteRowData row_;
};

class RouletteUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "RouletteUI";
  WIDGETS(ButtonEnum, Back_Wall, Button_Close, Button_Guide, Button_Play, Button_Auto_Continue, Button_x10,
          Button_x50)
  WIDGETS(TextEnum, Set_Lang_Roulette_UI_Title, Set_Need_Item_Amount, Set_Lang_Roulette_UI_Button_Play,
          Set_Lang_Roulette_UI_Button_Auto_Continue, Set_Lang_Roulette_UI_Motto, Set_Won_Amount)
  WIDGETS(ImageEnum, Set_Banner_Icon, Set_Need_Item_Icon, Set_Won_Icon)
  WIDGETS(WindowEnum, Window_Main)
  WIDGETS(SlotContentEnum, Slot_Content_01_T_Panel, Slot_Content_02_R_Panel, Slot_Content_03_B_Panel,
          Slot_Content_04_L_Panel)
  WIDGETS(GetObjectEnum, Get_Auto_Consume_Check, Get_Won)

  void OnInit();
  // Opens only if a roulette is running.
  void OnOpenUI();
  // A running light continues in the background, and its prize is still reported.
  void OnCloseUI();
  // Starts a single play. If a light is still running, it stops and shows its prize at once.
  void OnStartSelect();
  void OnContinueAndGetItemList(int count);
  void OnCheckQuickStop();
  void OnSetAutoContinue(bool isOn);

  bool IsAutoContinue = false;

 private:
  void SetSlots();
  void OnRefreshUI();
  void OnSetNeedItemAmountUI();
  void OnCloseButtonClick();
  void OnCheckAutoContinue();
  Routine RunLight(int wonSlot);
  void ShowWon();
  RouletteItemSlotUIEntity& SlotAt(int slot);
  int SlotCount() const;

  static constexpr int kSlotsOfPanel = 4;
  std::array<SlotList<RouletteItemSlotUIEntity>, 4> panels_;
  std::string shownKey_;  // key of the roulette whose slots are shown
  ItemList won_;          // prizes of the play that the light shows
  RoutineHandle light_;
};

}  // namespace Tessera
