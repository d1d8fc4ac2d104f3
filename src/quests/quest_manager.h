// Lists the daily quests and achievements by the action or value that they count. QuestTracker uses the lists
// to find the quests that it has to update.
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

  // For each target, the keys of the quests that count it, in the order of the table.
  using SearchList = OrderedMap<QuestConditionTargetEnum, std::vector<std::string>>;
  SearchList dailyQuestKeyList, achieveQuestKeyList;
};

}  // namespace Tessera
