// Red dots on the rows of the hero screen whose upgrade the player can pay for with gold or stat points.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/canvas/widgets.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"

namespace Tessera {

// Compares the player's gold with the prices that the hero screen showed last.
class AlarmAbilityMinGoldSystem {
 public:
  void OnSetMinGoldDic(std::string_view abilityKey, int64_t goldAmount) {
    abilityUpgradeNeedGoldDic_[abilityKey] = goldAmount;
  }
  // Removes the dot of a row that is locked or at its maximum level, and stops comparing its price.
  void OnRemove(std::string_view abilityKey);

  // Call when the hero screen closes. Once the player can pay one of the prices, shows the dots on the menu
  // button that opens the hero screen and on the screen's gold tab.
  void OnStartAbilityUpgradeNewIconCheckGlobalAndTab();
  void OnStopAbilityUpgradeNewIconCheckGlobalAndTab() { abilityUpgradeGoldHandle_.Stop(); }
  // Call when the gold tab of the hero screen opens. Keeps the dots of its rows up to date.
  void OnStartAbilityGoldSlotListNewIcon();
  void OnStopAbilityGoldSlotListNewIcon() { abilitySlotListHandle_.Stop(); }

 private:
  Routine WatchMenuDots();
  Routine WatchAbilityDots();

  OrderedMap<std::string, int64_t> abilityUpgradeNeedGoldDic_;
  RoutineHandle abilityUpgradeGoldHandle_, abilitySlotListHandle_;
};

// The dots of all rows, whether they cost gold or stat points. Does nothing for a row without a dot.
namespace AlarmAbilityAddNewIconAreaSystem {
void OnSetAbilityButton(Button& button, std::string_view abilityKey);
void OnShow(std::string_view abilityKey);
void OnHide(std::string_view abilityKey);
}  // namespace AlarmAbilityAddNewIconAreaSystem

}  // namespace Tessera
