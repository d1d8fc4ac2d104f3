// Tests what happens by itself at special moments, such as a victory, a new level or a new day.
#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/collection/collection_screen.h"
#include "mainscreen/main_icons.h"
#include "quests/look_at_dots.h"
#include "quests/open_notice.h"
#include "quests/padlocks.h"
#include "quests/quest_tracker.h"
#include "shop/event_shop.h"
#include "shop/purchases/purchase_records.h"
#include "social/mail/local_mailbox.h"
#include "stats/hidden_gift.h"
#include "stats/player_level.h"
#include "stats/stat_sources.h"

namespace Tessera {
namespace {

class Moments : public GameTest {
 protected:
  Moments() {
    Restart(kContentFolder, "device", .5);  // far from midnight
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }
  static double Counted(std::string_view target) {
    return GetData::PlayerQuestData()->AccumulateDic->Find(target)->Count;
  }
};

TEST_F(Moments, AVictoryUnlocksFeaturesAtOnce) {
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  const PadlockUIEntity& lock = *Screen<CollectionUIManager>()
                                     .ButtonUIDic[CollectionUIManager::ButtonEnum::Tab_Button_Product]
                                     .Object()
                                     .GetInChildren<PadlockUIEntity>();
  ASSERT_TRUE(lock.Object().IsActiveSelf());
  GetData::PlayerTitleData()->AbilityInventoryDic->Find("Ability_Gold_AttackStat")->Level = 1'000'000'000;
  RenewAllStats();
  progress.StageLevel = progress.PlayStageLevel = 99;
  StageBreakThroughSystem::OnUseBreakThrough();
  StageStartSystem::OnStart(StageEnum::MainWorld);
  ASSERT_TRUE(game->RunUntil([&] { return progress.StageLevel == 100; }, 60));
  EXPECT_FALSE(lock.Object().IsActiveSelf());
  EXPECT_TRUE(Screen<OpenNoticeUIManager>().IsOpenUI());
  EXPECT_TRUE(IsDotOn(NewIconObjectEnum::StagePassTab));
  EXPECT_EQ(Counted("Stage_Clear_Index_No"), 100);
  EXPECT_GT(Counted("Enemy_Kill_Count"), 0);
  EXPECT_GT(Counted("Play_Time_Count"), 0);
}

TEST_F(Moments, TheDailyGiftOpensWhenPlayBegins) {
  EXPECT_TRUE(Screen<RotationAttendanceUIManager>().IsOpenUI());
}

TEST_F(Moments, ANewPlayerFindsGiftsInTheMailbox) {
  for (const char* gift : {"Item_Package_New_Player_Gift_01", "Item_Package_Daily_Gift"})
    EXPECT_EQ(
        std::ranges::count(PostboxLocalSystem::GetPostList(), gift, &PostboxPostRowData::ItemPackageKey), 1)
        << gift;
}

TEST_F(Moments, ANewLevelCountsForQuests) {
  GetData::PlayerTitleData()->Level = 9;
  PlayerLevelSystem::OnAddExp(PlayerLevelSystem::GetNeedExpToNextLevel());
  Screen<AbilityInventoryUIManager>().AbilityInventoryOnButtonSys.OnLevelUpButton();
  EXPECT_EQ(Counted("Current_Level"), 10);
  EXPECT_TRUE(IsDotOn(NewIconObjectEnum::MainIconGamePass));
}

TEST_F(Moments, ANewDayUpdatesOpenScreens) {
  constexpr std::string_view kGoods = "Shop_Event_Ad";
  Restart(kContentFolder, "device", 4.5);  // five minutes before the dice event begins
  ASSERT_TRUE(game->StartToPlay());
  const Button& dice =
      Screen<MainIconUIManager>().ButtonUIDic[MainIconUIManager::ButtonEnum::Button_Event_Dice_Marble];
  EXPECT_FALSE(dice.Object().IsActiveSelf());
  PurchaseDataInfoSystem::SetAddPurchaseRecord(kGoods);
  EventShopUIManager& shop = Screen<EventShopUIManager>();
  shop.OnOpenUI();
  const Text& limit = (*shop.PackageSlotDic.Find(kGoods))->TextUIDic["Set_Limit"];
  const std::string before = limit.Get();
  game->Run(400);
  EXPECT_NE(limit.Get(), before);
  EXPECT_TRUE(dice.Object().IsActiveSelf());
}

TEST_F(Moments, AStageDropsEventItemsAndLaterOffersAHiddenGift) {
  EXPECT_FALSE(RunData<StageContainer>().DropEventItemList.empty());
  const auto hasGift = [] {
    Screen<RotationAttendanceUIManager>().OnCloseUI();  // the daily gift opens by itself when play begins
    return Screen<BuffHiddenUIManager>().IsOpenUI();
  };
  EXPECT_TRUE(game->RunUntil(hasGift, 330));
}

}  // namespace
}  // namespace Tessera
