// Features that open as the player advances: each has a key and the stage that has to be reached. A screen
// that belongs to one asks before it opens:
//
//   if (OpenCheckSystem::IsNotYetOpenAndNotice("Content_Duel")) return;
#pragma once

#include <string>
#include <string_view>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"

namespace Tessera {

struct OpenInfo {
  std::string Name_Language_Key;
  int Open_Stage_Level_Condition = 0;
  RECORD_FIELDS(Name_Language_Key, Open_Stage_Level_Condition)
};

struct OpenSTO : Table<OpenSTO> {
  static constexpr std::string_view kName = "OpenSTO";
  OrderedMap<std::string, OpenInfo> InfoDic;  // announced in this order
  RECORD_FIELDS(InfoDic)
};

namespace OpenCheckSystem {
// What was reached once stays open, whichever stage is played. An unknown key is reported and stays locked.
bool IsNotYetOpen(std::string_view openKey, std::string& stageConditionName);
bool IsOpen(std::string_view openKey);
// The same for whoever opens it: he is told which stage to reach.
bool IsNotYetOpenAndNotice(std::string_view openKey);
int GetStageOpenConditionLevel(std::string_view openKey);
bool IsSkillSlotOpen(int slotNum);  // 0 to 4
}  // namespace OpenCheckSystem

// Announces what the newly reached stage opens.
namespace OpenMainStageLevelCheckSystem {
void OnCheckStart();
}  // namespace OpenMainStageLevelCheckSystem

}  // namespace Tessera
