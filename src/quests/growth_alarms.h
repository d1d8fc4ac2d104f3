// What a player could do to grow: train, merge, make, call. Each of these answers lights a dot, which stands
// with its button (quests/new_icons.h).
#pragma once

#include "items/item_records.h"

namespace Tessera {

namespace AlarmEquipmentSystem {
// Copies to merge, as the button for all of them has it, or a piece better than the worn one.
bool CanImprove(ItemTypeEnum kind);
}  // namespace AlarmEquipmentSystem

// Sets of gear, and sets of skills.
namespace AlarmEquipmentCollectionSystem {
bool CanRaise(ItemTypeEnum kind);
}  // namespace AlarmEquipmentCollectionSystem

namespace AlarmSkillSystem {
bool CanRaise(ItemTypeEnum kind);
}  // namespace AlarmSkillSystem

namespace AlarmArtifactSystem {
bool CanMerge();
}  // namespace AlarmArtifactSystem

namespace AlarmCollectionSystem {
bool CanRaiseTrophy();
bool CanMakeTreasure();
}  // namespace AlarmCollectionSystem

namespace AlarmPartnerSystem {
bool CanMeet();
bool CanRaise();
}  // namespace AlarmPartnerSystem

namespace AlarmFairySystem {
bool CanCall();
bool CanPromote();
}  // namespace AlarmFairySystem

namespace AlarmInventoryConsumeItemNewSystem {
bool HasBoxes();
}  // namespace AlarmInventoryConsumeItemNewSystem

}  // namespace Tessera
