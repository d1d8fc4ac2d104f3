// The Dungeon menu, with the adventures on one tab and the challenges on the other. An entry that is still
// locked names the stage that unlocks it.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

struct ContentInfo;

class ContentInventorySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentInventorySlotUI";
  WIDGETS(ButtonEnum, Content_Button)
  WIDGETS(TextEnum, Set_Name, Set_Description, Set_Lock_Level_Condition)
  WIDGETS(ImageEnum, Set_Background)
  WIDGETS(GetObjectEnum, Get_Lock_Panel)

  void OnInit(std::string_view key, const ContentInfo& info);
  void OnRefreshUI();

  std::string ContentKey;
};

class ContentInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ContentInventoryUI";
  WIDGETS(ButtonEnum, Button_Close, Tab_Button_First, Tab_Button_Second)
  WIDGETS(TextEnum, Set_Lang_Content_Inventory_UI_Tab_Button_First,
          Set_Lang_Content_Inventory_UI_Tab_Button_Second)
  WIDGETS(TabContentEnum, Tab_Content_First, Tab_Content_Second)
  WIDGETS(SlotContentEnum, Slot_Content_First_List, Slot_Content_Second_List)
  WIDGETS(GetObjectEnum, Get_Acitve_Tab_Button_First, Get_Active_Tab_Button_Second)

  void OnInit();
  // If the device's clock is wrong, shows a notice instead.
  void OnOpenUI();
  void OnCloseUI();
  void OnSelectTab(TabContentEnum tab);

  OrderedMap<std::string, ContentInventorySlotUIEntity*> FarmingSlotEntityDic, SecondSlotEntityDic;

 private:
  using SlotDic = OrderedMap<std::string, ContentInventorySlotUIEntity*>;
  void SetSlots(int category, SlotContentEnum list, SlotDic& slots);

  TabGroup<TabContentEnum> tabs_;
};

}  // namespace Tessera
