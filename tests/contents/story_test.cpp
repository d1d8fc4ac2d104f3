#include <functional>

#include "account/documents/get_data.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "contents/story/story_rules.h"
#include "contents/story/story_screen.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/language_table.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "quests/guide/dialogue.h"

namespace Tessera {
namespace {

const std::string kFirst = "Story_Episode_01", kSecond = "Story_Episode_02";

class Story : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
    GetData::PlayerMainStageData()->StageLevel = 27;
  }
  static StageContainer& Stage() { return RunData<StageContainer>(); }
  static std::vector<std::string>& Cleared() {
    return *GetData::PlayerContentData()->StoryClearEpisodeKeyList;
  }
  static void Press(const std::string& episode) {
    using Slot = ContentStoryEpisodeSlotUIEntity;
    auto& journal = Screen<ContentStoryUIManager>();
    if (!journal.IsOpenUI()) journal.OnOpenUI();
    for (size_t i = 0; i < journal.EpisodeSlotList.Count(); ++i)
      if (Slot& slot = journal.EpisodeSlotList[i]; slot.EpisodeKey == episode)
        slot.ButtonUIDic[Slot::ButtonEnum::Button_Select_Episode].Click();
  }
  static DialogueUIManager& Talk() { return Screen<DialogueUIManager>(); }
  bool RunUntilTalk() {
    return game->RunUntil([] { return Talk().IsOpenUI(); }, 5);
  }
  bool RunUntilFight() {
    return game->RunUntil(
        [] {
          if (Talk().IsOpenUI()) Talk().ButtonUIDic["Button_Next"].Click();
          return Stage().CurrentPhase == 1 && RunData<GetDataRealTime>().IsBattleStart;
        },
        30);
  }
  bool RunUntilMainStage() {
    return game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 10);
  }
  static void KillAll() {
    for (ObjectEntity* fighter : std::vector(WorldManager::GetInstance().ObjectEntList)) {
      MonsterEntity* monster = fighter->MonsterEnt.Get();
      if (!monster) continue;
      monster->BattleDataUse.CurrentHp = 0;
      MonsterDieSystem::OnCheckDie(*monster, StageEnum::Story);
    }
  }
};

TEST_F(Story, OnlyTheFirstVictoryPaysAndUnlocksTheNextEpisode) {
  const auto exit = [] { UpdateManager::GetInstance().StageExitEvent.OnStartAndClear(); };
  const auto timeOut = [&] {
    Stage().TimerRemainSeconds = .01f;
    game->Run(.1);
  };
  struct Case {
    const char* name;
    std::function<void()> end;
    size_t cleared;
    int64_t diamonds;
  };
  for (const Case& one : {Case{"exit", exit, 0, 0}, Case{"time-out", timeOut, 0, 0},
                          Case{"won", KillAll, 1, 80}, Case{"won again", KillAll, 1, 0}}) {
    SCOPED_TRACE(one.name);
    const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
    Press(kFirst);
    ASSERT_TRUE(RunUntilFight());
    EXPECT_FALSE(Screen<ContentStoryUIManager>().IsOpenUI());
    one.end();
    exit();  // has no effect: the fight is over
    EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond") - before, one.diamonds)
        << "a victory is paid at once";
    EXPECT_EQ(Cleared().size(), one.cleared);
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_TRUE(Screen<ContentStoryUIManager>().IsOpenUI());
  }
  EXPECT_EQ(StoryDataInfoSystem::GetNextEpisodeKey(), kSecond);
}

TEST_F(Story, EpisodesArePlayedInOrder) {
  Press(kSecond);
  game->Run(.1);
  EXPECT_EQ(Stage().PlayStageType, StageEnum::MainWorld);
  for (const auto& [key, episode] : ContentSTO::GetInstance().StoryEpisodeInfoDic) {
    EXPECT_EQ(StoryDataInfoSystem::GetNextEpisodeKey(), key);
    EXPECT_TRUE(StoryCheckSystem::IsPassedPrevEpisode(key));
    Cleared().push_back(key);
  }
  StoryStartSystem::OnContinueStory();
  game->Run(.1);
  EXPECT_EQ(Stage().PlayStageType, StageEnum::MainWorld) << "no episode is left";
}

TEST_F(Story, TheJournalMarksTheNextEpisodeAndContinuesWithIt) {
  Cleared() = {kFirst};
  auto& journal = Screen<ContentStoryUIManager>();
  journal.OnOpenUI();
  const char* marks[] = {"Get_Done", "Get_Next", "Get_Lock"};
  for (size_t row = 0; row < 3; ++row) {
    SCOPED_TRACE(row);
    ContentStoryEpisodeSlotUIEntity& page = journal.EpisodeSlotList[row];
    for (size_t mark = 0; mark < 3; ++mark)
      EXPECT_EQ(page.GetObjectUIDic[marks[mark]].IsActiveSelf(), mark == row) << marks[mark];
    EXPECT_EQ(page.GetObjectUIDic["Get_Reward_Panel"].IsActiveSelf(), row > 0);
  }
  ContentStoryEpisodeSlotUIEntity& next = journal.EpisodeSlotList[1];
  EXPECT_EQ(next.TextUIDic["Set_Reward_Amount"].Get(),
            std::to_string(ItemPackSystem::GetFirstItemAmount("Pack_Story_02")));
  EXPECT_EQ(journal.TextUIDic["Set_Next_Name"].Get(), next.TextUIDic["Set_Episode_Name"].Get());
  journal.ButtonUIDic["Button_Continue"].Click();
  ASSERT_TRUE(RunUntilTalk());
  game->Run(.5);
  const std::string line = StoryDataInfoSystem::GetEpisodeDialogueList("Story_02").front();
  EXPECT_EQ(Talk().TextUIDic["Set_Talk"].Get(),
            DialogueSTO::GetInstance().DialogueInfoDic.Find(line)->English);
  ASSERT_TRUE(RunUntilFight());
  KillAll();
  EXPECT_EQ(Cleared(), (std::vector{kFirst, kSecond}));
}

TEST_F(Story, LeavingDuringTheDialogueEndsIt) {
  Press(kFirst);
  ASSERT_TRUE(RunUntilTalk());
  game->Run(20);
  EXPECT_EQ(Stage().CurrentPhase, 0) << "the fight waits for the end of the dialogue";
  StageStartSystem::OnStart(StageEnum::MainWorld);
  game->Run(1);
  EXPECT_FALSE(Talk().WindowUIDic["Window_Talk"].IsActive()) << "the dialogue of the episode is closed";
  EXPECT_TRUE(Cleared().empty());
}

TEST_F(Story, AnEpisodeWithoutADialogueStartsWithTheFight) {
  StoryStartSystem::OnStartStory("Story_Episode_Of_Yesterday");
  ASSERT_TRUE(RunUntilMainStage()) << "an unknown episode leads back to the main stage";

  StoryEpisodeInfo& silent =
      *const_cast<ContentSTO&>(ContentSTO::GetInstance()).StoryEpisodeInfoDic.Find(kFirst);
  const std::string talk = std::exchange(silent.Talk_Key, "");
  Press(kFirst);
  EXPECT_TRUE(game->RunUntil(
      [] { return Stage().CurrentPhase == 1 && RunData<GetDataRealTime>().IsBattleStart; }, 10));
  silent.Talk_Key = talk;
}

// Also tests episodes in which only the boss appears.
TEST_F(Story, EveryEpisodeCanBePlayedToItsEnd) {
  for (const auto& [key, episode] : ContentSTO::GetInstance().StoryEpisodeInfoDic) {
    SCOPED_TRACE(key);
    StoryStartSystem::OnStartStory(key);
    ASSERT_TRUE(RunUntilFight());
    EXPECT_EQ(Stage().GoalKillCount, episode.Spawn_Monster_Max + 1);
    KillAll();
    EXPECT_EQ(RunData<GetDataRealTime>().DropItemQueue.empty(), episode.Spawn_Monster_Max == 0)
        << "monsters drop loot, bosses don't";
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_TRUE(StoryCheckSystem::IsClear(key));
  }
}

}  // namespace
}  // namespace Tessera
