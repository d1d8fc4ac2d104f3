#include <algorithm>
#include <functional>

#include "account/documents/get_data.h"
#include "battle/stage/stage_start.h"
#include "contents/content_records.h"
#include "contents/content_stage_fixture.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/story/story_rules.h"
#include "contents/tower/tower_rules.h"
#include "contents/wanted/wanted_rules.h"
#include "quests/guide/dialogue.h"
#include "stats/formulas/monster_formulas.h"

namespace Tessera {
namespace {

using Fights = ContentStageTest;

TEST_F(Fights, AreAsHardAndAsLongAsTheirTablesSay) {
  ContentPlayData& saved = *GetData::PlayerContentData();
  const DungeonChapterInfo& chapter = *DungeonDataInfoSystem::GetChapterInfo("Content_Dungeon_Mithril", 5);
  const WantedAreaRowData& mission = *WantedDataInfoSystem::GetWantedMissionInfo(13);
  const StoryEpisodeInfo& episode = *StoryDataInfoSystem::GetEpisodeInfo("Story_Episode_30");
  const struct {
    const char* name;
    int level;
    float seconds;  // time limit
    std::function<void()> start;
  } fights[] = {{"chapter 5 of a dungeon", chapter.Stage_Level, chapter.Battle_Time,
                 [] {
                   Stage().SetPlayDungeonKey("Content_Dungeon_Mithril", 5);
                   StageStartSystem::OnStart(StageEnum::Dungeon);
                 }},
                {"floor 42 of the tower", 42 * 13,
                 InfiniteTowerDataInfoSystem::GetPlayInfinityTowerInfoByFloor(42).Battle_Time,
                 [&] {
                   saved.InfiniteTowerLastClearFloor = 41;
                   StageStartSystem::OnStart(StageEnum::InfiniteTower);
                 }},
                {"wanted mission 13", mission.StageLevel(), mission.Battle_Time,
                 [&] {
                   saved.wantedRecordUseData->ClearMissionLevel = 12;
                   StageStartSystem::OnStart(StageEnum::Wanted);
                 }},
                {"a story episode", episode.Stage_Level, episode.Battle_Time,
                 [] { StoryStartSystem::OnStartStory("Story_Episode_30"); }}};
  for (const auto& [name, level, seconds, start] : fights) {
    SCOPED_TRACE(name);
    start();
    std::vector<double> hp;  // of each monster
    ASSERT_TRUE(game->RunUntil(
        [&] {
          auto& talk = Screen<DialogueUIManager>();
          if (talk.IsOpenUI()) talk.ButtonUIDic["Button_Next"].Click();
          for (const ObjectEntity* fighter : WorldManager::GetInstance().ObjectEntList)
            if (fighter->MonsterEnt) hp.push_back(fighter->MonsterEnt->BattleDataUse.FullHp);
          return !hp.empty();
        },
        30));
    // The HP factors of all monsters are between 1 and 100.
    const double unit = Calculation::CalculationMonsterHpSystem::GetStageMonsterHp(level, 1);
    EXPECT_GT(std::ranges::min(hp), unit);
    EXPECT_LT(std::ranges::max(hp), 100 * unit);
    EXPECT_NEAR(Stage().TimerRemainSeconds, seconds, 1);
  }
}

}  // namespace
}  // namespace Tessera
