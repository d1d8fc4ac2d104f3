// The page of one piece of equipment. The first tab shows its stats now and at the next level, and the
// buttons that equip, level up and enchant it. The second tab merges copies. Arrows lead to the previous and
// next piece of the same kind.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

#include "core/screens/button_needs.h"
#include "core/screens/slot_list.h"
#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct StatInfoData;

// One stat of a piece.
class EquipEffectSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipEffectSlotUI";
  WIDGETS(TextEnum, Set_Effect_Name, Set_Effect_Discription)
  WIDGETS(ImageEnum, Set_Effect_Icon)
};

class EquipEnchantUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "EquipEnchantUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Tab_Enchant, Tab_Merge, Left_Tab_Enchant_Button,
          Right_Tab_Enchant_Button, Upgrade_Button, Enchant_Button, Equip_Button, Button_Slot_Lock,
          Left_Tab_Merge_Button, Right_Tab_Merge_Button, Merge_Button, Button_Merge_Count_Down,
          Button_Merge_Count_Up)
  WIDGETS(TextEnum, Set_Lang_Equip_Enchant_UI_Tab_Enchat, Set_Lang_Equip_Enchant_UI_Tab_Merge,
          Set_Goods_Amount, Set_Tab_Enchant_Item_Grade, Set_Tab_Enchant_Item_Name, Set_Tab_Enchant_Item_Level,
          Set_Tab_Enchant_Item_Count, Set_Lang_Equip_Enchant_UI_Equip_Effect,
          Set_Lang_Equip_Enchant_UI_Endowment_Effect, Set_Lang_Equip_Enchant_UI_Upgrade_Button,
          Set_Upgrade_Need_Item_Amount, Set_Lang_Equip_Enchant_UI_Enchant_Button,
          Set_Enchant_Need_Item_Amount, Set_Enchant_Rate, Set_Lang_Equip_Enchant_UI_Equip_Button,
          Set_Tab_Merge_Notice, Set_Tab_Merge_Prev_Item_Name, Set_Tab_Merge_Next_Item_Name,
          Set_Lang_Equip_Enchant_UI_Slot_Lock, Set_Tab_Merge_Prev_Item_Count, Set_Tab_Merge_Next_Item_Count,
          Set_Lang_Equip_Enchant_UI_Merge_Button, Set_Merge_Action_Count,
          Set_Lang_Equip_Enchant_UI_Last_Equipment)
  WIDGETS(ImageEnum, Set_Goods_Icon, Set_Tab_Enchant_Item_Class_Grade, Set_Tab_Enchant_Item_Grade_Ground,
          Set_Tab_Enchant_Item_Icon, Set_Is_Equip, Set_Tab_Enchant_Item_Star,
          Set_Tab_Enchant_Item_Count_Gauge, Set_Upgrade_Item_Icon, Set_Enchant_Item_Icon,
          Set_Tab_Merge_Prev_Item_Class_Grade, Set_Tab_Merge_Prev_Item_Icon, Set_Tab_Merge_Prev_Item_Star,
          Set_Tab_Merge_Next_Item_Class_Grade, Set_Tab_Merge_Next_Item_Icon, Set_Tab_Merge_Next_Item_Star)
  WIDGETS(TabContentEnum, Tab_Content_Enchant, Tab_Content_Merge)
  WIDGETS(SlotContentEnum, Slot_Content_Equip_Effect, Slot_Content_Endowment_Effect)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Enchant, Get_Active_Tab_Merge, Get_Upgrade_Particle,
          Get_Enchant_Particle, Get_Merge_Particle, Get_Slot_Lock_On, Get_Last_Equipment_Lock)

  void OnInit();
  void OnOpenUI(std::string_view itemKey);
  void OnCloseUI();
  void OnTabChange(TabContentEnum tab);

  void OnItemEquipButton();

  // --- Levels. Holding the upgrade button buys one level after the other, as long as this is possible.

  void OnItemUpgradeButton();
  void OnEnchantButtonClick();

  // --- Merging

  void OnItemMergeButton();
  Missing MissingForMerge() const;
  void OnCountUpButtonClick();
  void OnCountDownButtonClick();
  void OnSlotLockButtonClick();

  std::string CurrentItemKey;
  int64_t MergeCount = 0;
  std::vector<std::string> EquipList;  // all pieces of the same kind, weakest first

 private:
  using EffectList = SlotList<EquipEffectSlotUIEntity>;

  // Shows the piece that is `way` entries further in EquipList. Doesn't go past the ends of the list.
  void Step(int way);
  void RefreshTab();
  void RefreshEnchantTab();
  void RefreshEnchantButtons();
  void RefreshMergeTab();
  void ShowMergeCount();
  void ShowLock();
  void ShowEffects(EffectList& lines, SceneObject& list, std::string_view statKey);
  void ShowGoods(std::string_view itemKey);

  TabGroup<TabContentEnum> tabs_;
  EffectList equipEffects_, endowmentEffects_;
};

}  // namespace Tessera
