// Shows the player how to reach the current goal when he taps the guide bar: opens the screen for the goal,
// or points to the button that he has to press.
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

namespace GuideMoveUISystem {
bool HasDestination(QuestConditionTargetEnum target);  // false if a tap leads nowhere
void OnTargetGuideOpen(QuestConditionTargetEnum target);
}  // namespace GuideMoveUISystem

}  // namespace Tessera
