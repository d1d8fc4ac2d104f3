#include "account/reports/analytics.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "services/messaging.h"

namespace Tessera {

namespace {

template <size_t N>
bool IsOneOf(const int (&milestones)[N], int value) {
  return std::ranges::find(milestones, value) != std::end(milestones);
}

}  // namespace

void ServerFirebaseEventLogSystem::OnLevelUp() {
  const int level = GetData::PlayerTitleData()->Level;
  if (IsOneOf({50, 100, 500, 1000, 5000, 10000}, level))
    Analytics().LogEvent(AnalyticsClient::kEventLevelUp, {{AnalyticsClient::kParameterLevel, level}});
}

void ServerFirebaseEventLogSystem::OnStageLevelUp() {
  const int level = GetData::PlayerMainStageData()->StageLevel;
  if (IsOneOf({5, 10, 15}, level)) Analytics().LogEvent("stage_level_up", {{"stage_level", level}});
}

void ServerFirebaseEventLogSystem::OnGuideQuestClear(int indexNo) {
  if (indexNo == 1) Analytics().LogEvent(AnalyticsClient::kEventTutorialBegin);
  if (indexNo == 40) Analytics().LogEvent(AnalyticsClient::kEventTutorialComplete);
  if (IsOneOf({10, 20, 30, 40, 50, 60, 70, 80, 90}, indexNo))
    Analytics().LogEvent("guide_quest_clear", {{AnalyticsClient::kParameterLevel, indexNo}});
}

}  // namespace Tessera
