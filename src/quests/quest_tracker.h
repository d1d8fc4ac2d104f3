// Features report here what the player does. Each report updates the quests that count this action.
//
//   QuestTracker::Set(QuestConditionTargetEnum::Enemy_Kill_Count, 1, QuestAddType::Add);
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

// Whether an amount replaces the count or is added to it. Guide quests of type From_Now_On always add the
// amount.
NAMED_ENUM(QuestAddType, Current, Add)

namespace QuestTracker {
void Set(QuestConditionTargetEnum target, double amount, QuestAddType addType);
// Counts what only the tutorial asks for, such as opening the mail. Does nothing outside the tutorial.
void SetInTutorial(QuestConditionTargetEnum target);
}  // namespace QuestTracker

}  // namespace Tessera
