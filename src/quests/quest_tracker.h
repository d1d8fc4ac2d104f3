// Features report here what the player does; every quest that counts it takes note.
//
//   QuestTracker::Set(QuestConditionTargetEnum::Enemy_Kill_Count, 1, QuestAddType::Add);
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

// Whether an amount replaces the count or is added to it.
NAMED_ENUM(QuestAddType, Current, Add)

namespace QuestTracker {
void Set(QuestConditionTargetEnum target, double amount, QuestAddType addType);
// For buttons that only the guide of new players asks for.
void SetInTutorial(QuestConditionTargetEnum target);
}  // namespace QuestTracker

}  // namespace Tessera
