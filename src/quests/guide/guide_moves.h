// Leads the player to an open goal when he taps the guide bar: to the screen for it, or with a pointer to the
// button that he has to press.
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

namespace GuideMoveUISystem {
bool HasDestination(QuestConditionTargetEnum target);  // false if a tap leads nowhere
void OnTargetGuideOpen(QuestConditionTargetEnum target);
}  // namespace GuideMoveUISystem

}  // namespace Tessera
