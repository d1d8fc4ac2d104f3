// Lists the daily quests and achievements by what they count, so that reports to QuestTracker find them.
#pragma once

#include <string>
#include <vector>

#include "core/managers/singleton.h"
#include "engine/ordered_map.h"
#include "quests/quest_records.h"

namespace Tessera {

class QuestManager : public Singleton<QuestManager> {
 public:
  void OnInit() { SetSearchList(); }
  void SetSearchList();

  // The keys of the quests that count each target, in the order of their table.
  using SearchList = OrderedMap<QuestConditionTargetEnum, std::vector<std::string>>;
  SearchList dailyQuestKeyList, achieveQuestKeyList;
};

}  // namespace Tessera
