// A row of the hero screen: one ability with its effect, its price and the button that buys levels.
#pragma once

#include <string>

#include "engine/canvas/ui_base.h"
#include "growth/abilities/ability_data.h"

namespace Tessera {

class AbilityInventorySlotUIEntity : public UIBase {
 public:
  static constexpr std::string_view kLayout = "AbilityInventorySlotUI";
  WIDGETS(ButtonEnum, Set_Upgrade_Button)
  WIDGETS(TextEnum, Set_Lang_Name, Set_Lang_Max_Count, Set_Lang_Slot_Level, Set_Lang_Description,
          Set_Lang_Upgrade_Cost, Set_Max_Deco_Text, Set_Lock_Level)
  WIDGETS(ImageEnum, Set_Icon, Set_Upgrade_Item_Icon, Set_Stat_Point_Icon, Set_Lock_Panel)
  WIDGETS(GetObjectEnum, Get_Upgrade_Particle)

  std::string AbilityKey;

  // Fills in the texts and pictures that don't depend on the ability's level.
  void OnInit(std::string_view key, const AbilityInfo& info);
  // Shows the effect and the price of a press that buys `upgradePerCount` levels.
  void OnRefresh(int upgradePerCount);
  void OnPlayParticle();
  Button& UpgradeButton() { return ButtonUIDic[ButtonEnum::Set_Upgrade_Button]; }

 private:
  bool IsGold() const { return AbilitySTOSystem::IsGold(AbilityKey); }
  void ShowPrice(bool isMax);
  void ShowDot(int64_t price, bool isMax);
  bool IsLocked() const;
  void ShowLock();

  const AbilityInfo* info_ = nullptr;
  int upgradePerCount_ = 1;
};

}  // namespace Tessera
