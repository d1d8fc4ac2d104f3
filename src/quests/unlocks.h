// Features that are unlocked as the player advances. Each has a key and a stage that must be reached. The
// screen of such a feature checks this before it opens:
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
  OrderedMap<std::string, OpenInfo> InfoDic;  // features of the same stage are announced in this order
  RECORD_FIELDS(InfoDic)
};

namespace OpenCheckSystem {
// The result depends on the highest stage that the player has reached, not on the stage being played. An
// unknown key is reported and stays locked.
bool IsNotYetOpen(std::string_view openKey, std::string& stageConditionName);
bool IsOpen(std::string_view openKey);
// Like IsNotYetOpen, but also shows the player which stage he has to reach.
bool IsNotYetOpenAndNotice(std::string_view openKey);
int GetStageOpenConditionLevel(std::string_view openKey);
bool IsSkillSlotOpen(int slotNum);  // 0 to 4
}  // namespace OpenCheckSystem

// Announces the features that the newly reached stage unlocks.
namespace OpenMainStageLevelCheckSystem {
void OnCheckStart();
}  // namespace OpenMainStageLevelCheckSystem

}  // namespace Tessera
