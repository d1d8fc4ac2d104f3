// A class card. It is closed until the player reaches the class. Then it shows the stat that was last rolled
// for it in the chosen preset, if any. A tap locks or unlocks the card; rerolls skip locked cards.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"

namespace Tessera {

struct ClassGradeInfo;

class AbilityInventoryClassChallengeSlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AbilityInventoryClassChallengeSlotUI";
  WIDGETS(ButtonEnum, Button_Upgrade_Lock)
  WIDGETS(TextEnum, Set_Class_Stat_Explain, Set_Card_Stat_Explain,
          Set_Lang_Ability_Inventory_Class_Challenge_Slot_UI_Not_Setting, Set_Class_Title, Set_Closed_Title)
  WIDGETS(ImageEnum, Set_Card_Slot_Image, Set_Card_Ground, Set_Class_Emblem, Set_Closed_Emblem)
  WIDGETS(GetObjectEnum, Get_Not_Setting, Get_Card_Upgrade_Lock, Get_Lock, Get_Card_Sparks)

  int ClassLevel = 0;

  // Fills in the texts and pictures of the class.
  void OnInit(int classLevel, const ClassGradeInfo& info);
  void OnRefreshUI();
  void OnPlayReroll();
};

}  // namespace Tessera
