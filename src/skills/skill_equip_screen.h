// The player's three presets: five slots at the top, and below them the skills to put in. The fight uses the
// changes once the screen closes.
//
//   Screen<SkillEquipUIManager>().OnOpenUI(SkillPresetSystem::GetCurrentPresetNumber());
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/canvas/ui_base.h"
#include "engine/ordered_map.h"

namespace Tessera {

// A slot of the preset that the player is editing.
class SkillEquipPresetSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillEquipPresetSlotUI";
  WIDGETS(ButtonEnum, Button_UnEquip)
  WIDGETS(TextEnum, Set_Skill_Level, Set_Lock_Condition)
  WIDGETS(ImageEnum, Set_Skill_Icon)
  WIDGETS(GetObjectEnum, Get_Lock)

  void OnRefreshUI(int preset);

  int SlotNum = 0;
};

// An active skill. Hidden unless the player owns it.
class SkillEquipSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillEquipSlotUI";
  WIDGETS(ButtonEnum, Button_Equip)
  WIDGETS(TextEnum, Set_Skill_Level, Set_Skill_Name)
  WIDGETS(ImageEnum, Set_Ground, Set_Item_Icon)
  WIDGETS(GetObjectEnum, Get_Equip_Panel)

  void OnInit(std::string_view key);
  void OnRefreshUI();

  std::string SkillItemKey;
};

class SkillEquipUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillEquipUI";
  WIDGETS(ButtonEnum, BackWall, Button_Close, Tab_Button_Preset_1, Tab_Button_Preset_2, Tab_Button_Preset_3)
  WIDGETS(TextEnum, Set_Lang_Skill_Equip_UI_Title, Set_Equip_Notice)
  WIDGETS(TabContentEnum, Tab_Content_Equip)
  WIDGETS(SlotContentEnum, Slot_Content_Equip_Skill, Slot_Content_Skill)
  WIDGETS(GetObjectEnum, Get_Active_Tab_Button_Preset_1, Get_Active_Tab_Button_Preset_2,
          Get_Active_Tab_Button_Preset_3)

  void OnInit();
  void OnOpenUI(int preset);
  void OnCloseUI();
  // Selects the preset to edit. The hero keeps fighting with the preset chosen in the skill bar.
  void OnTabChange(int presetNumber);

  void OnEquipButtonClick(std::string_view skillItemKey);
  void OnUnEquipButtonClick(int slotNum);

  int SelectedPresetTabNumber = 1;
  OrderedMap<std::string, SkillEquipSlotUIEntity*> SkillEquipSlotDic;
  std::vector<SkillEquipPresetSlotUIEntity*> PresetSlotDic;

 private:
  void RefreshPreset();
  void RefreshSkills();
};

}  // namespace Tessera
