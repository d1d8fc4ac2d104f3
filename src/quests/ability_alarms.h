// Red dots of the hero screen, and those that lead to it when gold is enough for the next step.
#pragma once

#include <cstdint>
#include <string_view>

#include "engine/canvas/widgets.h"
#include "engine/routine.h"

namespace Tessera {

// While the screen is closed: compares the player's gold with what a level costs in each row.
class AlarmAbilityMinGoldSystem {
 public:
  void OnSetMinGoldDic(std::string_view abilityKey, int64_t goldAmount);
  // An ability without a next step must not light anything.
  void OnRemove(std::string_view abilityKey);

  void OnStartAbilityUpgradeNewIconCheckGlobalAndTab();
  void OnStopAbilityUpgradeNewIconCheckGlobalAndTab() { abilityUpgradeGoldHandle_.Stop(); }

 private:
  Routine WatchFromOutside();
  RoutineHandle abilityUpgradeGoldHandle_;
};

namespace AlarmAbilityAddNewIconAreaSystem {
// For the upgrade button of a row, whichever kind it is.
void OnSetAbilityButton(Button& button, std::string_view abilityKey);
void OnShow(std::string_view abilityKey);
void OnHide(std::string_view abilityKey);
}  // namespace AlarmAbilityAddNewIconAreaSystem

}  // namespace Tessera
