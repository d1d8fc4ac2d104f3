#include "quests/guide/guide_talks.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "companions/fairies/fairies.h"
#include "contents/arena/arena_day.h"
#include "contents/arena/arena_records.h"
#include "contents/content_records.h"
#include "contents/world_boss/world_boss_season.h"
#include "growth/growth_records.h"
#include "quests/guide/guide_quests.h"
#include "stats/buffs.h"

namespace Tessera {

namespace {

bool IsKnown(GuideTalkEnum subject) {
  using enum GuideTalkEnum;
  switch (subject) {
    case None:
      return true;
    case Goal:
      return GuideQuestCheckSystem::IsGuideQuestGoal();
    case Remark:
    case Farewell:
    case Menu_Helper:  // nobody counts the calls
      return false;
    case Blessings:
      return BuffCheckSystem::IsAlwaysOn() ||
             std::ranges::any_of(*GetData::PlayerTitleData()->ItemBuffList,
                                 [](const BuffData& buff) { return buff.IsUse || buff.DailyUseCount > 0; });
    case Quick_Idle_Reward:
      return GetData::PlayerMainStageData()->QuickIdleRewardDailyCount > 0;
    case Content_Story:
      return !GetData::PlayerContentData()->StoryClearEpisodeKeyList->empty();
    case Partner:
      return !GetData::PlayerInventoryData()->PartnerInventoryDic->empty();
    case Content_Duel:
      return !ArenaDataRecordSystem::GetRecord().LastPlayDate.empty();
    case Content_Wanted:
      return GetData::PlayerContentData()->wantedRecordUseData->ClearMissionLevel > 0;
    case Menu_Pet_Fairy:
      return PetFairyDataInfoSystem::GetFairyHaveAmount() > 0;
    case Content_World_Boss:
      return WorldBossLocalRecordSystem::GetRecord().BestDamage > 0;
    case Collection_Product:
      return std::ranges::any_of(*GetData::PlayerCollectionData()->CollectionProductInventoryDic,
                                 [](const auto& treasure) { return treasure.second.Level > 0; });
  }
  return true;
}

}  // namespace

bool IsGuideTalkNeeded() {
  const GuideQuestInfo* goal =
      GuideQuestInfoSystem::GetGuideQuestInfo(GuideQuestDataSystem::GetCurrentGuideQuestKey());
  return goal && !IsKnown(goal->Talk_About);
}

bool IsGuideTalkFarewell() {
  const GuideQuestInfo* goal =
      GuideQuestSTO::GetInstance().Dic.Find(GuideQuestDataSystem::GetCurrentGuideQuestKey());
  return goal && goal->Talk_About == GuideTalkEnum::Farewell;
}

}  // namespace Tessera
