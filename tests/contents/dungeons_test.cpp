#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "contents/arena/arena_lobby.h"
#include "contents/content_inventory.h"
#include "contents/content_records.h"
#include "contents/content_stage_fixture.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/story/story_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/wanted/wanted_screen.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/reward_popup.h"
#include "quests/quest_info.h"

namespace Tessera {
namespace {

constexpr std::string_view kMine = "Content_Dungeon_Mithril";
const std::string kMithril = "Item_Mithril_S", kTicket = "Item_Dungeon_Ticket_Mithril";

class Dungeons : public ContentStageTest {
 protected:
  void SetUp() override {
    ContentStageTest::SetUp();
    GetData::PlayerMainStageData()->StageLevel = 23;
  }
  static DungeonPlayData& Record() { return DungeonRecordSystem::GetDungeonPlayData(kMine); }
  static int64_t PayOf(int chapter) {
    return ItemPackSystem::GetFirstItemAmount(
        DungeonDataInfoSystem::GetChapterInfo(kMine, chapter)->Clear_Reward_Pack_Key);
  }
  static ContentDungeonUIManager& Open() {
    auto& screen = Screen<ContentDungeonUIManager>();
    if (!screen.IsOpenUI()) screen.OnOpenUI();
    screen.OnOpenWindowDungeonUI(kMine);
    return screen;
  }
  static void PressChapter(int chapter) {
    using Slot = ContentDungeonChapterSlotUIEntity;
    ContentDungeonUIManager& screen = Open();
    for (size_t i = 0; i < screen.ChapterSlotList.Count(); ++i)
      if (Slot& slot = screen.ChapterSlotList[i]; slot.ChapterIndex == chapter)
        return slot.ButtonUIDic[Slot::ButtonEnum::Button_Dungeon_Play].Click();
    ADD_FAILURE() << "chapter " << chapter << " isn't shown";
  }
};

TEST_F(Dungeons, FreeEntriesAreUsedBeforeTickets) {
  struct Case {
    int64_t points, tickets;
    int plays;
    bool isPaid;
    int64_t pointsLeft, ticketsLeft;
  };
  for (const Case& one : {Case{2, 5, 10, false, 2, 5}, Case{2, 5, 1, true, 1, 5}, Case{0, 5, 1, true, 0, 4},
                          Case{3, 10, 10, true, 0, 3}, Case{0, 0, 1, false, 0, 0}}) {
    SCOPED_TRACE(std::to_string(one.points) + " points, " + std::to_string(one.plays) + " plays");
    Record().DailyChargePoint = one.points;
    ItemUseInventorySystem::OnAllUseItemFromInventory(kTicket);
    ItemToInventorySystem::OnAddItemToInventory(kTicket, one.tickets);
    EXPECT_EQ(DungeonTicketSystem::OnUseTicketPerCount(kMine, one.plays), one.isPaid);
    EXPECT_EQ(Record().DailyChargePoint, one.pointsLeft);
    EXPECT_EQ(Held(kTicket), one.ticketsLeft);
  }
}

TEST_F(Dungeons, TheNextChapterCanBePlayedAndTheLastClearedOneSwept) {
  const int last = DungeonDataInfoSystem::GetMaxChapter(kMine);
  struct Case {
    int cleared, first;
    size_t shown;
    int sweeps;
  };
  for (const Case& one : {Case{0, 1, 1, 1}, Case{3, 4, 4, 1}, Case{3, 4, 4, 10}, Case{last, last, 5, 1}}) {
    SCOPED_TRACE(std::to_string(one.cleared) + " cleared, sweeps: " + std::to_string(one.sweeps));
    Record() = {
        .DungeonKey = std::string(kMine), .ClearChapterIndex = one.cleared, .DailyChargePoint = one.sweeps};
    ContentDungeonUIManager& screen = Open();
    EXPECT_EQ(screen.ChapterSlotList.Count(), one.shown);
    EXPECT_EQ(screen.ChapterSlotList[0].ChapterIndex, one.first);
    const int64_t before = Held(kMithril);
    DungeonQuickPlaySystem::OnQuickPlay(kMine, one.sweeps);
    EXPECT_EQ(Held(kMithril) - before, one.cleared ? one.sweeps * PayOf(one.cleared) : 0);
    EXPECT_EQ(Record().ClearChapterIndex, one.cleared) << "a sweep clears no further chapter";
    EXPECT_EQ(Record().DailyChargePoint, one.cleared ? 0 : 1);
  }
}

TEST_F(Dungeons, EachDungeonShowsWhatASweepCostsAndPays) {
  auto& screen = Screen<ContentDungeonUIManager>();
  screen.OnOpenUI();
  const auto entriesLeft = [&] { return screen.TextUIDic["Set_Enter_Need_Item_Amount"].Get(); };
  for (size_t i = 0; i < screen.DungeonSlotList.Count(); ++i) {
    ContentDungeonSlotUIEntity& dungeon = screen.DungeonSlotList[i];
    SCOPED_TRACE(dungeon.DungeonKey);
    DungeonRecordSystem::GetDungeonPlayData(dungeon.DungeonKey) = {
        .DungeonKey = dungeon.DungeonKey, .ClearChapterIndex = 2, .DailyChargePoint = 12};
    dungeon.ButtonUIDic["Button_Enter"].Click();
    EXPECT_EQ(screen.TextUIDic["Set_Dungeon_Name"].Get(), dungeon.TextUIDic["Set_Title"].Get());
    EXPECT_EQ(entriesLeft(), "12");

    const ItemInventoryData reward =
        ItemPackSystem::GetItemPackList(
            DungeonDataInfoSystem::GetChapterInfo(dungeon.DungeonKey, 2)->Clear_Reward_Pack_Key)
            .front();
    auto* swept = screen.SlotContentUIDic["Slot_Content_Quick_Reward"]
                      .GetInChildren<ContentDungeonChapterRewardSlotUIEntity>();
    for (auto* shown : {swept, &screen.ChapterSlotList[1].RewardSlotList[0]})
      EXPECT_EQ(shown->TextUIDic["Set_Item_Amount"].Get(), GetWord::ShortNumber(double(reward.Amount)));
    for (const auto& [button, sweeps] :
         {std::pair{"Button_Quick_Ten_Play", 10}, {"Button_Quick_One_Play", 1}}) {
      const int64_t before = Held(reward.ItemKey);
      screen.ButtonUIDic[button].Tap();
      EXPECT_EQ(Held(reward.ItemKey) - before, sweeps * reward.Amount);
      Screen<ToastGetItemPopupUIManager>().OnCloseUI();
    }
    game->Run(.5);
    EXPECT_EQ(entriesLeft(), "1");
    screen.ButtonUIDic["Button_Window_Dungeon_Close"].Click();
    EXPECT_EQ(dungeon.TextUIDic["Set_Ticket_Amount"].Get(), "1");
  }
  EXPECT_EQ(QuestAccumulateRecordSystem::GetAccumulateData(QuestConditionTargetEnum::Content_Dungeon_Count),
            double(11 * screen.DungeonSlotList.Count()))
      << "quests count sweeps, too";
}

TEST_F(Dungeons, OnlyAVictoryCostsAnEntryAndGivesTheReward) {
  UpdateManager& events = UpdateManager::GetInstance();
  const auto win = [&] {
    for (const int round : {1, 2, 3}) {
      ASSERT_TRUE(RunUntilRound(round));
      KillAll();
    }
  };
  const auto exit = [&] { events.StageExitEvent.OnStartAndClear(); };
  const auto timeOut = [&] {
    Stage().TimerRemainSeconds = .01f;
    game->Run(.1);
  };
  struct Case {
    const char* name;
    int chapter;
    std::function<void()> end;
    int clearedAfter;
    bool isWon;
  };
  Record() = {.DungeonKey = std::string(kMine), .ClearChapterIndex = 1, .DailyChargePoint = 9};
  for (const Case& one : {Case{"exit", 2, exit, 1, false}, Case{"time-out", 2, timeOut, 1, false},
                          Case{"death", 2, KillHero, 1, false}, Case{"won again", 1, win, 1, true},
                          Case{"won", 2, win, 2, true}}) {
    SCOPED_TRACE(one.name);
    const int64_t before = Held(kMithril), points = Record().DailyChargePoint;
    PressChapter(one.chapter);
    ASSERT_TRUE(RunUntilRound(1));
    EXPECT_FALSE(Screen<ContentDungeonUIManager>().IsOpenUI());
    one.end();
    exit();  // has no effect: the fight is over
    EXPECT_EQ(Record().ClearChapterIndex, one.clearedAfter);
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_EQ(Held(kMithril) - before, one.isWon ? PayOf(one.chapter) : 0);
    EXPECT_EQ(points - Record().DailyChargePoint, one.isWon);
    EXPECT_EQ(Screen<ContentDungeonUIManager>().SelectedDungeonKey, kMine)
        << "the dungeon's window opens again";
    EXPECT_EQ(Screen<ToastGetItemPopupUIManager>().IsOpenUI(), one.isWon);
    Screen<ToastGetItemPopupUIManager>().OnCloseUI();
  }

  PressChapter(3);
  ASSERT_TRUE(RunUntilRound(1));
  Record().DailyChargePoint = 0;  // used up by sweeps during the fight
  const int64_t before = Held(kMithril);
  win();
  EXPECT_EQ(Held(kMithril), before);
  EXPECT_EQ(Record().ClearChapterIndex, 2);
}

TEST_F(Dungeons, CanBePlayedToTheEnd) {
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic) {
    SCOPED_TRACE(key);
    const DungeonChapterInfo& chapter = *DungeonDataInfoSystem::GetChapterInfo(key, 1);
    Stage().SetPlayDungeonKey(key, 1);
    StageStartSystem::OnStart(StageEnum::Dungeon);
    for (const int round : {1, 2, 3}) {
      ASSERT_TRUE(RunUntilRound(round));
      int expected = round == 3 && !chapter.Boss_Key.empty();
      for (const int count : chapter.Monster_Counts) expected += count;
      EXPECT_EQ(Stage().GoalKillCount, expected);
      KillAll();
    }
    ASSERT_TRUE(RunUntilMainStage());
  }
}

TEST_F(Dungeons, TheTimerRunsDuringThePauses) {
  Stage().SetPlayDungeonKey(std::string(kMine), 1);
  StageStartSystem::OnStart(StageEnum::Dungeon);
  for (const int round : {1, 2}) {
    ASSERT_TRUE(RunUntilRound(round));
    KillAll();
  }
  const float secondRound = Stage().TimerRemainSeconds;
  const int goal = Stage().GoalKillCount;
  ASSERT_TRUE(game->RunUntil([=] { return Stage().GoalKillCount > goal; }, 15));
  const float arrival = Stage().TimerRemainSeconds;
  EXPECT_LT(arrival, secondRound) << "the timer runs between the rounds";
  ASSERT_TRUE(RunUntilRound(3));
  EXPECT_NEAR(Stage().TimerRemainSeconds, arrival - .3, .1)
      << "the third round starts soon after its monsters have appeared";
}

TEST_F(Dungeons, AnUnknownDungeonLeadsBackToTheMainStage) {
  Stage().SetPlayDungeonKey("Content_Dungeon_Of_Yesterday", 1);
  StageStartSystem::OnStart(StageEnum::Dungeon);
  EXPECT_TRUE(RunUntilMainStage());
}

// --- The hub

TEST_F(Dungeons, OpenAtTheirStage) {
  using Slot = ContentInventorySlotUIEntity;
  auto& hub = Screen<ContentInventoryUIManager>();
  const auto isLocked = [&](std::string_view key) {
    hub.OnOpenUI();
    return (*hub.FarmingSlotEntityDic.Find(key))
        ->GetObjectUIDic[Slot::GetObjectEnum::Get_Lock_Panel]
        .IsActiveSelf();
  };
  GetData::PlayerMainStageData()->StageLevel = 22;
  EXPECT_TRUE(isLocked("Content_Dungeon"));
  EXPECT_NE((*hub.FarmingSlotEntityDic.Find("Content_Dungeon"))
                ->TextUIDic["Set_Lock_Level_Condition"]
                .Get()
                .find(StageMainStageLevelSystem::GetStageName(23)),
            std::string::npos);
  Screen<ContentDungeonUIManager>().OnOpenUI();
  EXPECT_FALSE(Screen<ContentDungeonUIManager>().IsOpenUI());
  GetData::PlayerMainStageData()->StageLevel = 23;
  EXPECT_FALSE(isLocked("Content_Dungeon"));
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
    EXPECT_EQ(DungeonRecordSystem::GetDungeonPlayData(key).DailyChargePoint,
              2 * dungeon.Need_Entrance_Item_Amount)
        << "a new player also has free entries";
  (*hub.FarmingSlotEntityDic.Find("Content_Dungeon"))->ButtonUIDic[Slot::ButtonEnum::Content_Button].Click();
  EXPECT_TRUE(Screen<ContentDungeonUIManager>().IsOpenUI());
}

TEST_F(Dungeons, EachEntryOfTheMenuOpensItsScreen) {
  GetData::PlayerMainStageData()->StageLevel = 100;
  auto& hub = Screen<ContentInventoryUIManager>();
  struct Case {
    const char* entry;
    const UIBase& screen;
  };
  for (const auto& [entry, screen] : {Case{"Content_Dungeon", Screen<ContentDungeonUIManager>()},
                                      Case{"Content_Story", Screen<ContentStoryUIManager>()},
                                      Case{"Content_Infinite_Tower", Screen<ContentTowerUIManager>()},
                                      Case{"Content_Wanted", Screen<ContentWantedUIManager>()},
                                      Case{"Content_Duel", Screen<ContentArenaUIManager>()},
                                      Case{"Content_General_Boss", Screen<GeneralBossUIManager>()}}) {
    SCOPED_TRACE(entry);
    hub.OnOpenUI();
    auto* slot = hub.FarmingSlotEntityDic.Find(entry);
    if (!slot) {
      hub.ButtonUIDic["Tab_Button_Second"].Click();
      slot = hub.SecondSlotEntityDic.Find(entry);
    }
    ASSERT_TRUE(slot);
    EXPECT_TRUE((*slot)->Object().IsActive());
    EXPECT_FALSE((*slot)->GetObjectUIDic["Get_Lock_Panel"].IsActiveSelf());
    (*slot)->ButtonUIDic["Content_Button"].Click();
    EXPECT_TRUE(game->RunUntil([&] { return screen.IsOpenUI(); }, 10));
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
    EXPECT_FALSE(screen.IsOpenUI());
  }
}

}  // namespace
}  // namespace Tessera
