// The buttons of the hero screen that buy abilities, raise the player's level and reset his stat points. The
// reset button acts once for each press; the others repeat while they are held. If a press isn't possible, a
// notice says why, and the button stops repeating.
#pragma once

#include <string_view>

#include "engine/routine.h"
#include "items/price.h"

namespace Tessera {

class AbilityInventorySlotUIEntity;
class AbilityInventoryUIManager;

// The purchase of one press: `upgradePerCount` levels, or fewer if the maximum level is closer.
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
  // Asks the player first. Does nothing if he is already being asked.
  void OnResetButtonClick();

 private:
  Routine AskAndReset();
  void Reset();
  AbilityInventoryUIManager& screen_;
  RoutineHandle resetButtonHandle_;
};

}  // namespace Tessera
