// Shows the red dots of gear, skills, album, summons, boxes and shop. A dot disappears when its button is
// pressed.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

// Call when play starts. Shows the shop's dot.
namespace AlarmStartSystem {
void OnStartAlarm();
}  // namespace AlarmStartSystem

// Call after a summon, once the items are in the inventory.
namespace AlarmGachaSystem {
void OnCheckGachaThenNewIconsOn(std::string_view gachaKey);
}  // namespace AlarmGachaSystem

// Call when a summon has raised the level of its pool, which gives a reward.
namespace AlarmGachaLevelRewardNewSystem {
void OnNew(std::string_view gachaKey);
}  // namespace AlarmGachaLevelRewardNewSystem

namespace AlarmEquipmentSystem {
// Whether the player has enough copies of `piece` to merge them, and `piece` isn't at its maximum level.
bool IsNew(std::string_view itemKey, const ItemInventoryData& piece);
void OnCheckAmountThenNewIcon(ItemTypeEnum kind, bool isGlobal);
// Call after a treasure box has been opened.
void OnFirstCheckGlobalNewIcon();
}  // namespace AlarmEquipmentSystem

// Show the dots of gear sets that can be upgraded, and hide them when no upgrade is possible any more.
namespace AlarmEquipmentCollectionSystem {
void OnCheckTab(ItemTypeEnum kind);
void OnCheckEquipmentCollectionNewIcon();
}  // namespace AlarmEquipmentCollectionSystem

namespace AlarmSkillSystem {
void OnCheckSkillNewIcon();
void OnCheckPassiveSkillTab();
}  // namespace AlarmSkillSystem

namespace AlarmCollectionSystem {
// Shows the album's dot if a page can be upgraded or a treasure made. Call after a treasure box has been
// opened.
void OnFirstCheckCollectionGlobalAndProductTab();
}  // namespace AlarmCollectionSystem

// Shows the dots of unopened boxes once. They return only if all boxes were opened and new ones have come.
class AlarmInventoryConsumeItemNewSystem {
 public:
  void OnMonitoringCheckConsumeItem();

 private:
  bool isNewOn_ = false;
};

}  // namespace Tessera
