// The page of one skill: its effect now and at the next level, the cost, and the upgrade button, which
// repeats while it is held. The first level is bought here too. Arrows lead to the other skills of the same
// kind.
#pragma once

#include <string>
#include <string_view>

#include "core/screens/button_needs.h"
#include "core/screens/slot_list.h"
#include "engine/canvas/ui_base.h"

namespace Tessera {

struct ItemInventoryData;

// An item that the next level costs.
class SkillEnchantItemSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillEnchantItemSlotUI";
  WIDGETS(ButtonEnum, Button_Info)
  WIDGETS(TextEnum, Set_Item_Count)
  WIDGETS(ImageEnum, Set_Item_Background, Set_Item_Icon, Set_Item_Frame)

  void OnRefreshUI(const ItemInventoryData& need);
  void OnUpdate(double) override;  // updates the amount held: the fight keeps bringing stones

  std::string ItemKey;

 private:
  int64_t needed_ = 0;
};

class SkillEnchantUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "SkillEnchantUI";
  WIDGETS(ButtonEnum, BlackWall, Close_Button, Left_Tab_Enchant_Button, Right_Tab_Enchant_Button,
          Upgrade_Button)
  WIDGETS(TextEnum, Set_Skill_Name, Set_Skill_Level, Set_Max_Level, Set_Lang_Skill_Enchant_UI_Now_Step,
          Set_Now_Effect, Set_Lang_Skill_Enchant_UI_Next_Step, Set_Next_Effect,
          Set_Lang_Skill_Enchant_UI_Upgrade_Button, Set_Lang_Skill_Enchant_UI_Notice, Set_Max_Lock_Notice)
  WIDGETS(ImageEnum, Set_Ground, Set_Item_Icon)
  WIDGETS(SlotContentEnum, Slot_Content_Need_Item)
  WIDGETS(GetObjectEnum, Get_Max_Lock, Get_Upgrade_Particle)

  void OnInit();
  void OnOpenUI(std::string_view skillItemKey);
  void OnCloseUI();
  void OnRefreshUI();

  // Select the next or previous skill in the table. Do nothing at its ends.
  void SetNextSkillKey() { Step(1); }
  void SetPrevSkillKey() { Step(-1); }
  void OnUpgrade();
  Missing MissingForUpgrade() const;

  std::string SelectedSkillItemKey;
  SlotList<SkillEnchantItemSlotUIEntity> NeedItemSlotList;

 private:
  void Step(int way);
  void OnUpgraded();
};

}  // namespace Tessera
