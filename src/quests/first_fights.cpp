#include "quests/first_fights.h"

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "quests/quest_info.h"

namespace Tessera {

bool FirstFights::AreOn() {
  constexpr int kStages = 3, kMonsters = 90;
  const MainStagePlayData* progress = GetData::PlayerMainStageData();
  return !progress || !GetData::PlayerQuestData() ||  // before play
         (progress->StageLevel <= kStages && QuestAccumulateRecordSystem::GetAccumulateData(
                                                 QuestConditionTargetEnum::Enemy_Kill_Count) < kMonsters);
}

}  // namespace Tessera
