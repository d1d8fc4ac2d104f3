// The two screens for sets of gear and sets of skills. They show the members of each set with their levels,
// and a button that raises the set for free once all members have the required level.
#pragma once

#include <string>
#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

struct ItemInventoryData;

// A member of a set, with its level and the level that it must reach before the set can be raised.
class CollectionMemberSlot : public UIBase {
 public:
  WIDGETS(TextEnum, Set_Level, Set_Level_Condition)
  WIDGETS(ImageEnum, Set_Background, Set_Icon, Set_Frame, Set_Level_Fill)
  WIDGETS(GetObjectEnum, Get_Not_Yet)

  void OnInit(std::string_view key);
  // `held` is the member in the player's inventory, or nullptr. `condition` is the key of the text that shows
  // its level and the `needed` one.
  void Show(const ItemInventoryData* held, int needed, std::string_view condition);

  std::string ItemKey;
};

class CollectionSetSlot : public UIBase {
 public:
  WIDGETS(ButtonEnum, Button_Upgrade)
  WIDGETS(SlotContentEnum, Slot_Content_Set_List)

  std::string CollectionKey;
  OrderedMap<std::string, CollectionMemberSlot*> ItemSlotDic;
};

// The code that both screens share. A `SetsVariant` describes one of the screens: its tabs, its sets and
// their slots.
class CollectionSetsScreen : public UIBase {
 public:
  // Opens the first tab if the name is empty.
  void OnOpenUI(std::string_view tabButtonName = "");
  void OnCloseUI();
  void OnUpgradeButtonClick(std::string_view collectionKey);

  OrderedMap<std::string, CollectionSetSlot*> SetItemSlotDic;

 protected:
  struct SetsVariant;
  static const SetsVariant kEquipment, kSkills;
  void Build(const SetsVariant& variant);

 private:
  void OnTabSelect(std::string_view tabButtonName);
  void SetDynamicSlotUI(CollectionSetSlot& set);

  const SetsVariant* variant_ = nullptr;
};

// --- Gear

class CollectionEquipmentItemSlotUIEntity : public CollectionMemberSlot {
 public:
  static constexpr std::string_view kLayout = "CollectionEquipmentItemSlotUI";
};

class CollectionEquipmentSetItemSlotUIEntity : public CollectionSetSlot {
 public:
  static constexpr std::string_view kLayout = "CollectionEquipmentSetItemSlotUI";
  WIDGETS(TextEnum, Set_Set_Name, Set_Stat_Effect, Set_Collection_Level,
          Set_Lang_Collection_Equipment_Set_Item_Slot_UI_Button_Upgrade)
};

class CollectionEquipmentUIManager : public CollectionSetsScreen {
 public:
  static constexpr std::string_view kLayout = "CollectionEquipmentUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close, Tab_Button_Weapon, Tab_Button_Armor, Tab_Button_Glove,
          Tab_Button_Helmet)
  WIDGETS(TextEnum, Set_Lang_Collection_Equipment_UI_Tab_Button_Weapon,
          Set_Lang_Collection_Equipment_UI_Tab_Button_Armor,
          Set_Lang_Collection_Equipment_UI_Tab_Button_Glove,
          Set_Lang_Collection_Equipment_UI_Tab_Button_Helmet)
  WIDGETS(SlotContentEnum, Slot_Content_List)
  WIDGETS(GetObjectEnum, Get_Tab_Button_Weapon, Get_Tab_Button_Armor, Get_Tab_Button_Glove,
          Get_Tab_Button_Helmet)

  void OnInit() { Build(kEquipment); }
};

// --- Skills

class CollectionSkillSlotUIEntity : public CollectionMemberSlot {
 public:
  static constexpr std::string_view kLayout = "CollectionSkillSlotUI";
};

class CollectionSkillSetSlotUIEntity : public CollectionSetSlot {
 public:
  static constexpr std::string_view kLayout = "CollectionSkillSetSlotUI";
  WIDGETS(TextEnum, Set_Set_Name, Set_Stat_Effect, Set_Collection_Level,
          Set_Lang_Collection_Skill_Set_Slot_UI_Button_Upgrade)
};

class CollectionSkillUIManager : public CollectionSetsScreen {
 public:
  static constexpr std::string_view kLayout = "CollectionSkillUI";
  WIDGETS(ButtonEnum, BlackWall, Button_Close, Tab_Button_Active_Skill, Tab_Button_Passive_Skill)
  WIDGETS(TextEnum, Set_Lang_Collection_Skill_UI_Tab_Button_Active_Skill,
          Set_Lang_Collection_Skill_UI_Tab_Button_Passive_Skill)
  WIDGETS(SlotContentEnum, Slot_Content_List)
  WIDGETS(GetObjectEnum, Get_Tab_Button_Active_Skill, Get_Tab_Button_Passive_Skill)

  void OnInit() { Build(kSkills); }
};

}  // namespace Tessera
