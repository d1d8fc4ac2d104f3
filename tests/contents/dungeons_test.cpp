#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "contents/content_inventory.h"
#include "contents/content_records.h"
#include "contents/content_stage_fixture.h"
#include "contents/content_table.h"
#include "contents/dungeon/dungeon_rules.h"
#include "contents/dungeon/dungeon_screen.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/reward_popup.h"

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

}  // namespace
}  // namespace Tessera
