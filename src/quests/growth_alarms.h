// What lights the red dots of gear, skills, album, summons, boxes and shop. Each looks once, when it is
// called, at what the player holds; most leave it to a press on the button to put the dot out again.
#pragma once

#include <string_view>

#include "items/item_records.h"

namespace Tessera {

// Play starts: the shop shows itself.
namespace AlarmStartSystem {
void OnStartAlarm();
}  // namespace AlarmStartSystem

// Something was drawn and lies in the inventory.
namespace AlarmGachaSystem {
void OnCheckGachaThenNewIconsOn(std::string_view gachaKey);
}  // namespace AlarmGachaSystem

// A draw has raised the level of its pool, which pays for that.
namespace AlarmGachaLevelRewardNewSystem {
void OnNew(std::string_view gachaKey);
}  // namespace AlarmGachaLevelRewardNewSystem

namespace AlarmEquipmentSystem {
// Copies for the next piece, of one that can still be raised itself.
bool IsNew(std::string_view itemKey, const ItemInventoryData& piece);
void OnCheckAmountThenNewIcon(ItemTypeEnum kind, bool isGlobal);
// A treasure box was opened.
void OnFirstCheckGlobalNewIcon();
}  // namespace AlarmEquipmentSystem

// Sets of gear that can be raised. These dots follow what they tell of.
namespace AlarmEquipmentCollectionSystem {
void OnCheckTab(ItemTypeEnum kind);
void OnCheckEquipmentCollectionNewIcon();
}  // namespace AlarmEquipmentCollectionSystem

namespace AlarmSkillSystem {
void OnCheckSkillNewIcon();
void OnCheckPassiveSkillTab();
}  // namespace AlarmSkillSystem

namespace AlarmCollectionSystem {
// A treasure box was opened: trophies for a page, goods for a treasure.
void OnFirstCheckCollectionGlobalAndProductTab();
}  // namespace AlarmCollectionSystem

// Boxes that wait to be opened are told once, until there were none and new ones come.
class AlarmInventoryConsumeItemNewSystem {
 public:
  void OnMonitoringCheckConsumeItem();

 private:
  bool isNewOn_ = false;
};

}  // namespace Tessera
