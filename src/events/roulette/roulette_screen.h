// Orben's roulette: a light runs round sixteen slots and stays on the one that was won. Plays of ten and
// fifty show their rewards at once, and the automatic ones follow one another until the goods run out.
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
  // There only once, and the player has it: the light passes it by.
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
  // Only while a roulette runs.
  void OnOpenUI();
  // The light runs on unseen, and its reward is told.
  void OnCloseUI();
  // One play. A light that still runs ends at once with its reward.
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
  std::string shownKey_;  // the roulette whose slots are there
  ItemList won_;          // by the play that the light shows
  RoutineHandle light_;
};

}  // namespace Tessera
