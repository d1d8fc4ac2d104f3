// The red dots of the hero screen's rows: where gold or stat points are enough for what a press buys.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "engine/canvas/widgets.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"

namespace Tessera {

// Compares the player's gold with the prices that the screen has shown last.
class AlarmAbilityMinGoldSystem {
 public:
  void OnSetMinGoldDic(std::string_view abilityKey, int64_t goldAmount) {
    abilityUpgradeNeedGoldDic_[abilityKey] = goldAmount;
  }
  // A row that can't be bought, however much gold there is, calls for nothing.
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

  OrderedMap<std::string, int64_t> abilityUpgradeNeedGoldDic_;
  RoutineHandle abilityUpgradeGoldHandle_, abilitySlotListHandle_;
};

// For the rows of both lists; one without a dot is left alone.
namespace AlarmAbilityAddNewIconAreaSystem {
void OnSetAbilityButton(Button& button, std::string_view abilityKey);
void OnShow(std::string_view abilityKey);
void OnHide(std::string_view abilityKey);
}  // namespace AlarmAbilityAddNewIconAreaSystem

}  // namespace Tessera
