// Red dots of the menus: gear, skills, the album, companions, contents, boxes. What lights one is a row in
// growth_alarms.cpp; these say when somebody looks.
#pragma once

#include <string_view>

namespace Tessera {

// Goods that cost nothing, or today's of what was paid for, wait in the shop: looked for when play or a day
// begins, and when the shop closes.
namespace AlarmStartSystem {
void OnStartAlarm();
}  // namespace AlarmStartSystem

// Something was drawn and lies in the inventory.
namespace AlarmGachaSystem {
void OnCheckGachaThenNewIconsOn(std::string_view gachaKey);
}  // namespace AlarmGachaSystem

// A pool pays for each of its levels: its dot shows until all is claimed.
namespace AlarmGachaLevelRewardNewSystem {
void OnNew(std::string_view gachaKey, bool isWaiting);
// The way there: looked for when play begins, and when the summons close.
void OnCheckGlobalMenuNewIcon();
}  // namespace AlarmGachaLevelRewardNewSystem

// The hero screen opens: copies of relics that can be merged.
namespace AlarmArtifactSystem {
void OnCheckArtifactToGlobalMenuNewIcon();
}  // namespace AlarmArtifactSystem

// A treasure box was opened.
namespace AlarmEquipmentSystem {
void OnFirstCheckGlobalNewIcon();
}  // namespace AlarmEquipmentSystem

// A screen shows sets of equipment or skills, or what bears on them has changed.
namespace AlarmEquipmentCollectionSystem {
void OnCheckEquipmentCollectionNewIcon();
}  // namespace AlarmEquipmentCollectionSystem

// Skills whose next level can be paid: on the way to them, and on the tab of the passive ones.
namespace AlarmSkillSystem {
void OnCheckSkillNewIcon();
void OnCheckPassiveSkillTab();
}  // namespace AlarmSkillSystem

// Trophies that can be raised and treasures that can be made: looked for when play begins and when a box was
// opened.
namespace AlarmCollectionSystem {
void OnFirstCheckCollectionGlobalAndProductTab();
}  // namespace AlarmCollectionSystem

// A guardian can be met for the next class.
namespace AlarmClassSystem {
void OnCheckClassNewIcon();
// Lights only at the stage that opens one: who isn't strong enough yet isn't reminded by every victory.
void OnStageReached();
}  // namespace AlarmClassSystem

// Partners who can grow, or be summoned for soul stones.
namespace AlarmPartnerSystem {
void OnCheckPartnerNewIcon();
}  // namespace AlarmPartnerSystem

// Fairies who can be called for rubies, or promoted.
namespace AlarmFairySystem {
void OnCheckFairyNewIcon();
}  // namespace AlarmFairySystem

// What can be done in a menu is told when it opens and when its goods come, from wherever they may: once,
// until there was nothing and something new has come. A new content is told as well, and what a day gives
// anew.
namespace AlarmMenuSystem {
void OnMonitoring();
void OnStageReached();
void OnNewDay();
}  // namespace AlarmMenuSystem

// Boxes that wait to be opened: told once, until there were none and new ones come.
namespace AlarmInventoryConsumeItemNewSystem {
void OnMonitoringCheckConsumeItem();
}  // namespace AlarmInventoryConsumeItemNewSystem

}  // namespace Tessera
