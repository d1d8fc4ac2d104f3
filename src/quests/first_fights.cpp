#include "quests/first_fights.h"

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "quests/quest_info.h"

namespace Tessera {

namespace {

constexpr int kAStage = 30;  // monsters, about

bool HasWonLessThan(int stages) {
  const MainStagePlayData* progress = GetData::PlayerMainStageData();
  return !progress || !GetData::PlayerQuestData() ||  // before play
         (progress->StageLevel <= stages &&
          QuestAccumulateRecordSystem::GetAccumulateData(QuestConditionTargetEnum::Enemy_Kill_Count) <
              stages * kAStage);
}

}  // namespace

bool FirstFights::AreOn() {
  return HasWonLessThan(3);
}
bool FirstFights::IsWallAhead() {
  return HasWonLessThan(12);
}

}  // namespace Tessera
