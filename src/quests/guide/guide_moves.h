// Where a tap on the guide bar leads while the goal is open: into the screen in which it is worked on, or to
// a pointer on the button to press.
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

namespace GuideMoveUISystem {
bool IsLeading(QuestConditionTargetEnum target);  // some goals show no way
void OnTargetGuideOpen(QuestConditionTargetEnum target);
}  // namespace GuideMoveUISystem

}  // namespace Tessera
