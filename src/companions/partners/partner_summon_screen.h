// The screen that summons partners. It lists the kinds of summon and reveals the summoned partners.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/screen_window.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "items/summon/draw_controls.h"

namespace Tessera {

class PetSummonSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetSummonSlotUI";
  WIDGETS(ButtonEnum, Button_Ad, Button_Type_1, Button_Type_2, Button_Type_3, Button_Chances)
  WIDGETS(TextEnum, Set_Slot_Title, Set_Gacha_Count_Ad, Set_Ad_Daily_Count, Set_Ad_Timer,
          Set_Gacha_Count_Type_1, Set_Gacha_Need_Item_Count_Type_1, Set_Gacha_Count_Type_2,
          Set_Gacha_Need_Item_Count_Type_2, Set_Gacha_Count_Type_3, Set_Gacha_Need_Item_Count_Type_3)
  WIDGETS(ImageEnum, Set_Item_Icon, Set_Gacha_Need_Item_Icon_Type_1, Set_Gacha_Need_Item_Icon_Type_2,
          Set_Gacha_Need_Item_Icon_Type_3)
  WIDGETS(GetObjectEnum, Get_Ad_Gacha_Wait)

  void OnInit(std::string_view key);
  void OnRefreshUI();
  void OnStopCountDown() { countDown_.Stop(); }

  std::string SummonKey;

 private:
  Routine CountDown();
  RoutineHandle countDown_;
};

class PetSummonUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetSummonUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Continue, Button_Gacha_Win_Close, Button_Skip)
  WIDGETS(TextEnum, Set_Goods_First_Amount, Set_Goods_Second_Amount, Set_Title, Set_Button_Continue,
          Set_Lang_Pet_Summon_UI_Button_Gacha_Win_Close, Set_Lang_Pet_Summon_UI_Button_Skip, Set_Money)
  WIDGETS(ImageEnum, Set_Money_Icon, Set_Goods_First_Icon, Set_Goods_Second_Icon, Set_Banner)
  WIDGETS(SlotContentEnum, Slot_Content_Gacha, Slot_Content_Item)
  WIDGETS(WindowEnum, Window_Main, Window_Gacha)
  WIDGETS(GetObjectEnum, Get_Continue_Check, Get_Button_Panel, Get_Guest_1, Get_Guest_2, Get_Guest_3,
          Get_Guest_4)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnCloseGachaWindowUI();
  void RefreshSlots();
  void OnNewDay() { RefreshSlots(); }

  void OnPaidGachaPlay(std::string_view summonKey, int count);
  // Summons partners for an advertisement. If the day's advertisements are used up or the next one isn't
  // ready yet, only shows a notice.
  void OnAdGachaPlay(std::string_view summonKey);

  OrderedMap<std::string, PetSummonSlotUIEntity*> PetSummonSlotDic;

 private:
  Routine DrawForAd(std::string summonKey, int count);
  void Reveal(const std::vector<std::string>& partners);
  void ShowGuests();

  DrawControls drawControls_;
  ScreenWindow gachaWindow_;
  RoutineHandle adDraw_;
  std::string summonKey_;  // kind of the last summon; `count_` is its size
  int count_ = 0;
};

}  // namespace Tessera
