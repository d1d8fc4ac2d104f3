// The skill bar of the fight: five slots with their remaining cool-downs, the switch for automatic casting
// and the button that selects the next preset. Tapped skills replace the hero's next basic attacks.
#pragma once

#include <vector>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

struct ActiveSkillRowData;
class PlayerSkillComponent;

class ActiveSkillSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ActiveSkillSlotUI";
  WIDGETS(ButtonEnum, Add_Button, Active_Button)
  WIDGETS(TextEnum, Set_Skill_Cool_Time_Count, Set_Lock_Open_Level)
  WIDGETS(ImageEnum, Set_Skill_Icon, Set_Skill_Cool_Time_Gauge, Set_Add_Icon)
  WIDGETS(GetObjectEnum, Get_Lock_Panel, Get_Wait_Panel, Get_Stop_Panel)

  // `skills` is nullptr while there is no hero.
  void Show(const PlayerSkillComponent* skills);

  int SlotNum = 0;

 private:
  void ShowSkill(const ActiveSkillRowData* slot, const PlayerSkillComponent* skills);
};

class ActiveSkillUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ActiveSkillUI";
  WIDGETS(ButtonEnum, Button_Preset, Auto_Skill_Button, Auto_Skill_Lock_Button)
  WIDGETS(TextEnum, Set_Preset_Number, Set_Auto_Skill_Lock_Condition)
  WIDGETS(ImageEnum, Set_Auto_Skill_Off, Set_Auto_Skill_On)
  WIDGETS(SlotContentEnum, Slot_Content_Active_Skill)
  WIDGETS(WindowEnum, Window_Active)

  void OnInit();
  void OnOpenUI();
  void OnCloseUI() { SetActive(false); }
  void OnRefreshUI();
  void OnStartSkillCoolTimeMonitor() { RestartRoutine(monitor_, Monitor(), this); }

  std::vector<ActiveSkillSlotUIEntity*> SlotEntityList;

 private:
  Routine Monitor();
  void OnPlayActiveSkillButtonClick(size_t slotNum);
  void OnEquip(size_t slotNum);
  void OnPresetChangeButtonClick();
  void OnAutoSkillButtonClick();
  void OnAutoSkillLockButtonClick();

  RoutineHandle monitor_;
};

}  // namespace Tessera
