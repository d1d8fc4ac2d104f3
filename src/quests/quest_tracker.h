// Features report here what the player does; every quest that counts it takes note.
#pragma once

#include "quests/quest_records.h"

namespace Tessera {

// Whether an amount replaces the count or is added to it.
NAMED_ENUM(QeustAddType, Current, Add)

class QuestTracker {
 public:
  static void Set(QuestConditionTargetEnum, double, QeustAddType) {}
};

}  // namespace Tessera
