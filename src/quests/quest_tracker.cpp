#include "quests/quest_tracker.h"

namespace Tessera {

void QuestTracker::Set(QuestConditionTargetEnum, double, QeustAddType) {}

}  // namespace Tessera
