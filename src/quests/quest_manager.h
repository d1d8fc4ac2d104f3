// Knows which quests count what, so that every report finds them at once.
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

  // Quests of each target, in the order of their tables.
  using SearchList = OrderedMap<QuestConditionTargetEnum, std::vector<std::string>>;
  SearchList dailyQuestKeyList, achieveQuestKeyList;
};

}  // namespace Tessera
