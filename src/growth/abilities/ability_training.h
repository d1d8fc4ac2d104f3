// What the buttons of the hero screen do: buy abilities, take levels, and take the stat points back. A button
// may be held, which presses it every frame; whatever can't go on says why once and lets the button rest.
#pragma once

#include <string_view>

#include "engine/routine.h"
#include "items/price.h"

namespace Tessera {

class AbilityInventorySlotUIEntity;
class AbilityInventoryUIManager;

// What a press buys when `upgradePerCount` levels are asked for: no more than are left.
struct AbilityPurchase {
  int Levels;
  Price Cost;
  Tessera::Missing Missing;
};
AbilityPurchase NextPurchase(std::string_view abilityKey, int upgradePerCount);

class AbilityInventoryOnButtonSystem {
 public:
  explicit AbilityInventoryOnButtonSystem(AbilityInventoryUIManager& screen) : screen_(screen) {}
  void OnGoldAbilityUpgradeButton(std::string_view abilityKey);
  void OnStatPointAbilityUpgradeButton(std::string_view abilityKey);
  void OnLevelUpButton();
  static Missing MissingForLevelUp();

 private:
  void OnUpgraded(AbilityInventorySlotUIEntity& slot);
  AbilityInventoryUIManager& screen_;
};

class StatPointResetButtonUISystem {
 public:
  explicit StatPointResetButtonUISystem(AbilityInventoryUIManager& screen) : screen_(screen) {}
  static Missing MissingForReset();
  // Asks first; one question at a time.
  void OnResetButtonClick();

 private:
  Routine AskAndReset();
  void Reset();
  AbilityInventoryUIManager& screen_;
  RoutineHandle resetButtonHandle_;
};

}  // namespace Tessera
