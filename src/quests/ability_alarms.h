// Red dots of the hero screen: where gold or stat points are enough for the next step.
#pragma once

#include <cstdint>
#include <string_view>

#include "engine/canvas/widgets.h"
#include "engine/routine.h"

namespace Tessera {

// Compares the player's gold with what a level costs in each row of the screen.
class AlarmAbilityMinGoldSystem {
 public:
  void OnSetMinGoldDic(std::string_view abilityKey, int64_t goldAmount);
  // An ability without a next step must not light anything.
  void OnRemove(std::string_view abilityKey);

  // While the screen is closed: the dots that lead to it.
  void OnStartAbilityUpgradeNewIconCheckGlobalAndTab();
  void OnStopAbilityUpgradeNewIconCheckGlobalAndTab() { abilityUpgradeGoldHandle_.Stop(); }
  // While it is open: a dot on each row.
  void OnStartAbilityGoldSlotListNewIcon();
  void OnStopAbilityGoldSlotListNewIcon() { abilitySlotListHandle_.Stop(); }

 private:
  Routine WatchFromOutside();
  Routine WatchRows();
  RoutineHandle abilityUpgradeGoldHandle_, abilitySlotListHandle_;
};

namespace AlarmAbilityAddNewIconAreaSystem {
// For the upgrade button of a row, whichever kind it is.
void OnSetAbilityButton(Button& button, std::string_view abilityKey);
void OnShow(std::string_view abilityKey);
void OnHide(std::string_view abilityKey);
}  // namespace AlarmAbilityAddNewIconAreaSystem

}  // namespace Tessera
