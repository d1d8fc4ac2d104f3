// All skills: active ones on one tab, passive ones on the other. A tap on a skill opens its page. Buttons
// lead to the presets and to the skill sets.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/tab_group.h"
#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

class SkillInventorySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillInventorySlotUI";
  WIDGETS(ButtonEnum, Skill_Info_Button)
  WIDGETS(TextEnum, Set_Skill_Name, Set_Skill_Level)
  WIDGETS(ImageEnum, Set_Ground, Set_Item_Icon, Set_Lock)
  WIDGETS(GetObjectEnum, Get_Equip_Panel, Get_New_Icon)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string SkillItemKey;
};

class SkillInventoryUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillInventoryUI";
  WIDGETS(ButtonEnum, Button_Close, Button_Guide, Tab_Button_Active_Skill, Tab_Button_Passive_Skill,
          Button_Equip, Button_Collection)
  WIDGETS(TextEnum, Set_Lang_Skill_Inventory_UI_Tab_Button_Active_Skill,
          Set_Lang_Skill_Inventory_UI_Tab_Button_Passive_Skill, Set_Lang_Skill_Inventory_UI_Button_Equip,
          Set_Lang_Skill_Inventory_UI_Button_Collection)
  WIDGETS(ImageEnum, Set_Tab_Content_Active_Skill, Set_Tab_Content_Passive_Skill)
  WIDGETS(TabContentEnum, Tab_Content_Passive_Skill, Tab_Content_Active_Skill)
  WIDGETS(SlotContentEnum, Slot_Content_Passive_Skill, Slot_Content_Active_Skill)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI();
  void OnTabChange(TabContentEnum tab);
  void OnRefreshUIActiveSkillTab();
  void OnRefreshUIPassiveSkillTab();

  OrderedMap<std::string, SkillInventorySlotUIEntity*> ActiveSlotEntityDic, PassiveSlotEntityDic;

 private:
  TabGroup<TabContentEnum> tabs_;
};

}  // namespace Tessera
