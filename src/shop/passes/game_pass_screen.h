// The screen of the passes: a button for each of the two kinds, a tab for each pass of the selected kind, and
// the track of the selected pass, with the free rewards on one side and the paid ones on the other.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "shop/shop_table.h"

namespace Tessera {

class GamePassTabSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GamePassTabSlotUI";
  WIDGETS(ButtonEnum, Button_Tab)
  WIDGETS(TextEnum, Set_Tab_Name)
  WIDGETS(GetObjectEnum, Get_Active)

  std::string PassKey;
  GamePassEnum PassType = GamePassEnum::Level;
};

class GamePassRewardSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GamePassRewardSlotUI";
  WIDGETS(ButtonEnum, Button_Free_Reward, Button_Paid_Reward)
  WIDGETS(TextEnum, Set_Free_Item_Amount, Set_Condition, Set_Paid_Item_Amount)
  WIDGETS(ImageEnum, Set_Free_Item_Ground, Set_Free_Item_Icon, Set_Paid_Item_Ground, Set_Paid_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Free_Item_Complete, Get_Free_Lock, Get_Paid_Item_Complete, Get_Paid_Lock)

  void Show(const std::string& passKey, int sectionKey);
  void OnRefreshUI();
  bool CanClaim() const;

  std::string SlotPassKey;
  int SlotSectionKey = 0;
};

// The selected pass: description, price and track.
class GamePassContentSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GamePassContentSlotUI";
  WIDGETS(ButtonEnum, Button_Purchase, Button_All_Claim)
  WIDGETS(TextEnum, Set_Desc, Set_Mileage_Amount, Set_Price, Set_Pass_Type_Name,
          Set_Lang_Game_Pass_Content_Slot_UI_Free_Pass, Set_Lang_Game_Pass_Content_Slot_UI_Paid_Pass,
          Set_Lang_Game_Pass_Content_Slot_UI_Button_All_Claim)
  WIDGETS(ImageEnum, Set_Pass_Ground, Set_Pass_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Pass_List)
  WIDGETS(GetObjectEnum, Get_Scroll_Rect)

  void OnInit();
  void Show(const std::string& passKey);
  // Scrolls to the first section with an unclaimed reward, even if the section hasn't opened yet. Paid
  // rewards count only if the pass was bought.
  void ScrollToRemainReward();

  std::string PassKey;
  SlotList<GamePassRewardSlotUIEntity> PassRewardSlotList;

 private:
  void ShowPrice();
  void OnGamePassPurchase();
  void OnAllClaim();
};

class GamePassUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "GamePassUI";
  WIDGETS(ButtonEnum, Tab_Button_Level, Tab_Button_Stage, Button_Close)
  WIDGETS(TextEnum, Set_Lang_Game_Pass_UI_Tab_Button_Level, Set_Lang_Game_Pass_UI_Tab_Button_Stage,
          Set_Lang_Game_Pass_UI_Notice)
  WIDGETS(SlotContentEnum, Slot_Content_Tab, Slot_Content_Area)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Button_Level, Get_Active_Tab_Button_Stage)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnSelectTab(GamePassEnum type);
  void OnTabChange(const std::string& passKey);

  std::string ActivePassKey;  // kept while the screen is closed
  SlotList<GamePassTabSlotUIEntity> TabSlotList;
  GamePassContentSlotUIEntity* ContentSlot = nullptr;
};

}  // namespace Tessera
