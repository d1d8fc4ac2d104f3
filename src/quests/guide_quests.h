// The quests that lead a new player on, one after the other.
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

// What the tracker hands on to the current guide quest, or to the repeating ones after the last.
namespace QuestTrackerSystem {
inline void OnCheckGuideQuestByFromNowOnCount(QuestConditionTargetEnum, double) {}
inline void OnCheckGuideQuestRepeatByFromNowOnCount(QuestConditionTargetEnum, double) {}
}  // namespace QuestTrackerSystem

}  // namespace Tessera
