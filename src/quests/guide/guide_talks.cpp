#include "quests/guide/guide_talks.h"

#include <algorithm>
#include <iterator>
#include <string_view>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "battle/stage/progress_records.h"
#include "companions/fairies/fairies.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_records.h"
#include "contents/content_records.h"
#include "quests/guide/guide_quests.h"

namespace Tessera {

namespace {

struct Talk {
  std::string_view questKey;
  bool (*isKnown)();
};

// They present something else than their goal, which many have reached by then: Ibby herself, quick loot, her
// journal, partners, duels, posters, fairies.
constexpr Talk kOtherTalks[] = {
    {"Guide_01", [] { return false; }},
    {"Guide_30", [] { return GetData::PlayerMainStageData()->QuickIdleRewardDailyCount > 0; }},
    {"Guide_31", [] { return !GetData::PlayerContentData()->StoryClearEpisodeKeyList->empty(); }},
    {"Guide_42", [] { return !GetData::PlayerInventoryData()->PartnerInventoryDic->empty(); }},
    {"Guide_57", [] { return !ArenaDataRecordSystem::GetRecord().LastPlayDate.empty(); }},
    {"Guide_59", [] { return GetData::PlayerContentData()->wantedRecordUseData->ClearMissionLevel > 0; }},
    {"Guide_64", [] { return PetFairyDataInfoSystem::GetFairyHaveAmount() > 0; }},
};

}  // namespace

bool IsGuideTalkNeeded() {
  const auto* talk =
      std::ranges::find(kOtherTalks, GuideQuestDataSystem::GetCurrentGuideQuestKey(), &Talk::questKey);
  return talk == std::end(kOtherTalks) ? !GuideQuestCheckSystem::IsGuideQuestGoal() : !talk->isKnown();
}

}  // namespace Tessera
