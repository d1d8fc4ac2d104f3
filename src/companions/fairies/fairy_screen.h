// The fairy screen. It has tabs for the player's fairies, for summoning and for dismantling. The first tab
// also leads to the windows for promotion and enchantment.
#pragma once

#include <string>
#include <string_view>

#include "companions/fairies/fairy_draws.h"
#include "companions/fairies/fairy_slots.h"
#include "companions/fairies/fairy_windows.h"
#include "core/screens/screen_window.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"
#include "items/summon/reveal.h"

namespace Tessera {

class PetFairyUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "PetFairyUI";
  WIDGETS(ButtonEnum, Close_Button, Button_Guide, Tab_Button_Pet_List, Tab_Button_Gacha, Tab_Button_Dismantle,
          Button_Fairy_Lock, Button_Promote, Button_Enchant, Button_Un_Equip, Button_Equip, Button_Level_Up,
          Button_This_Promote, Button_Promote_Back, Button_This_Enchant, Button_Enchant_Back,
          Button_This_Dismantle, Button_Dismantle_Back, Button_This_Dismantle_Batch, Button_Collection,
          Button_Fairy_Sort_Main, Back_Wall_Dismantle_Close, Button_Dismantle_Batch_N,
          Button_Dismantle_Batch_R, Button_Dismantle_Batch_SR, Button_Dismantle_Batch_SSR,
          Button_Dismantle_Batch_Cancel, Button_Gacha_Rate_Guide, Button_Gacha_One, Button_Gacha_Ten,
          Button_Dia_Gacha_Rate_Guide, Button_Dia_Gacha_One, Button_Dia_Gacha_Ten, Button_Gacha_List_Close,
          Black_Wall_Promote_Success, Black_Wall_Enchant_Success, Button_Fairy_Sort_1, Button_Fairy_Sort_2,
          Button_Fairy_Sort_3, Button_Fairy_Sort_4)
  WIDGETS(TextEnum, Set_Lang_Pet_Fairy_UI_Dismantle_Explain, Set_Lang_Pet_Fairy_UI_Tab_Button_Pet_List,
          Set_Lang_Pet_Fairy_UI_Tab_Button_Gacha, Set_Lang_Pet_Fairy_UI_Tab_Button_Dismantle,
          Set_Lang_Pet_Fairy_UI_Button_Gacha_One, Set_Lang_Pet_Fairy_UI_Button_Gacha_Ten,
          Set_Lang_Pet_Fairy_UI_Gacha_Explain, Set_Lang_Pet_Fairy_UI_Gacha_Pick_Tier,
          Set_Lang_Pet_Fairy_UI_Dia_Gacha_Pick_Tier, Set_Lang_Pet_Fairy_UI_Button_Promote,
          Set_Lang_Pet_Fairy_UI_Button_Enchant, Set_Lang_Pet_Fairy_UI_Button_Equip,
          Set_Lang_Pet_Fairy_UI_Button_Un_Equip, Set_Lang_Pet_Fairy_UI_Level_Max,
          Set_Lang_Pet_Fairy_UI_Button_This_Merge, Set_Lang_Pet_Fairy_UI_Button_Promote_Back,
          Set_Lang_Pet_Fairy_UI_Button_This_Enchant, Set_Lang_Pet_Fairy_UI_Button_Enchant_Back,
          Set_Lang_Pet_Fairy_UI_Button_This_Dismantle, Set_Lang_Pet_Fairy_UI_Button_Dismantle_Back,
          Set_Lang_Pet_Fairy_UI_Empty_Desc, Set_Lang_Pet_Fairy_UI_Notice_Close,
          Set_Lang_Pet_Fairy_UI_Button_This_Dismantle_Batch,
          Set_Lang_Pet_Fairy_UI_Button_Dismantle_Batch_Cancel, Set_Lang_Pet_Fairy_UI_Promote_Success,
          Set_Lang_Pet_Fairy_UI_Enchant_Success, Set_Lang_Pet_Fairy_UI_Button_Collection,
          Set_Lang_Pet_Fairy_UI_Button_Fairy_Sort_1, Set_Lang_Pet_Fairy_UI_Button_Fairy_Sort_2,
          Set_Lang_Pet_Fairy_UI_Button_Fairy_Sort_3, Set_Lang_Pet_Fairy_UI_Button_Fairy_Sort_4,
          Set_Lang_Pet_Fairy_UI_Button_Dia_Gacha_One, Set_Lang_Pet_Fairy_UI_Button_Dia_Gacha_Ten,
          Set_Lang_Pet_Fairy_UI_Button_Levelup, Set_Level_Up_Need_Item_1_Amount_Monitor,
          Set_Level_Up_Need_Item_2_Amount_Monitor, Set_Fairy_Name, Set_Fairy_Tier, Set_Fairy_Level,
          Set_Inventory_Count, Set_Fairy_Sort_Current, Set_Gacha_Need_Item_Amount_One,
          Set_Gacha_Need_Item_Amount_Ten, Set_Gacha_Need_Item_Have_Amount, Set_Dia_Gacha_Need_Item_Amount_One,
          Set_Dia_Gacha_Need_Item_Amount_Ten, Set_Dia_Gacha_Need_Item_Have_Amount,
          Set_Promote_Success_Fairy_Name, Set_Enchant_Success_Fairy_Name)
  WIDGETS(ImageEnum, Set_Level_Up_Need_Item_1_Icon_Monitor, Set_Level_Up_Need_Item_2_Icon_Monitor,
          Set_Full_Profile, Set_Fairy_Family, Set_Tier_Plaque, Set_Gacha_Need_Item_Icon_One,
          Set_Gacha_Need_Item_Icon_Ten, Set_Gacha_Need_Item_Icon, Set_Dia_Gacha_Need_Item_Icon_One,
          Set_Dia_Gacha_Need_Item_Icon_Ten, Set_Dia_Gacha_Need_Item_Icon, Set_Promote_Success_Profile,
          Set_Promote_Target_Profile, Set_Enchant_Target_Profile, Set_Enchant_Success_Profile)
  WIDGETS(SlotContentEnum, Slot_Content_Select_Pet_Effect, Slot_Content_Levelup_Recipe,
          Slot_Content_Promote_Recipe, Slot_Content_Enchant_Recipe, Slot_Content_Dismantle_Result,
          Slot_Content_Fairy_list, Slot_Content_Gacha_List, Slot_Content_Promote_Success_Effect,
          Slot_Content_Enchant_Success_Effect)
  WIDGETS(WindowEnum, Window_Pet_List, Window_Promote, Window_Enchant, Window_Dismantle, Window_Fairy_List,
          Window_Dismantle_Batch, Window_Gacha, Window_Promote_Success, Window_Enchant_Success,
          Window_Fairy_Sort)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Button_Pet_List, Get_Active_Tab_Button_Gacha,
          Get_Active_Tab_Button_Dismantle, Get_Fairy_Lock, Get_Fairy_Un_Lock, Get_Level_Max,
          Get_Merge_Target_Frame, Get_Enchant_Target_Frame, Get_Empty_Slot, Get_Gacha_List,
          Get_Promote_Prev_Slot, Get_Promote_Next_Slot, Get_Enchant_Prev_Slot, Get_Enchant_Next_Slot,
          Get_Grown)
  enum class FairySortEnum { Promote, Enchant, Level, Id };

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  // Switches to another window and clears the choice of fairies to use up or dismantle. The selected fairy
  // stays selected.
  void OnTabOpen(WindowEnum window);
  // Updates the open window and its list.
  void OnRefreshUI();
  // Updates only which entries of the list are marked as chosen or selected.
  void OnRefreshMarks();

  int SelectedFairyId = 0;  // 0 for none
  FairySortEnum CurrentSortType = FairySortEnum::Promote;
  WindowEnum CurrentWindowEnum = WindowEnum::Window_Pet_List;
  SlotList<PetFairySlotUIEntity> FairySlotList;

 private:
  void BindButtons();
  void BindGacha();

  FairyList ListOfWindow() const;
  void OnSetList(const FairyList& fairies);
  bool IsMarked(int fairyId) const;
  void OnSelectButtonClick(int fairyId);
  void OnSortTypeButtonClick(FairySortEnum type);
  void OnSetSortWindow(bool isOpen);

  void OnRefreshSelected();
  void OnSetFairyProfileUI(const ItemInventoryData* fairy);
  void OnRefreshButtonsUI(const ItemInventoryData* fairy);
  void OnSetLevelUpPanelUI(const ItemInventoryData* fairy);
  void OnCheckLockAndUnLock();
  void OnLevelUpButtonClick();

  void OnPlayGacha(PetFairyGachaInfoKeyEnum gacha, int count);
  void OnRefreshPrices();
  void OnCloseWindowGachaListUI();

  FairyMergeWindow promote_{*this, PetFairyPromoteSystem, "Promote", "Get_Merge_Target_Frame"};
  FairyMergeWindow enchant_{*this, PetFairyEnchantSystem, "Enchant", "Get_Enchant_Target_Frame"};
  DismantleSettingUISystem dismantle_{*this};
  SlotList<PetFairyEffectSlotUIEntity> effects_;
  SlotList<PetFairyItemRecipeSlotUIEntity> levelUpCost_;
  RevealUIEntity* reveal_ = nullptr;
  ScreenWindow gachaList_;
};

}  // namespace Tessera
