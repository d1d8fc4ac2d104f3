// Tests blessings, the hidden gift and hot time.
#include "stats/buffs.h"

#include "account/documents/get_data.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "core/data/setting_sto.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/hot_time.h"
#include "game/game_fixture.h"
#include "items/ad_pass.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "stats/buff_records.h"
#include "stats/buff_screens.h"
#include "stats/hidden_gift.h"
#include "stats/player_battle_data.h"
#include "stats/stat_store.h"

namespace Tessera {
namespace {

constexpr std::string_view kAttack = "Item_Buff", kGold = "Item_Buff_Gold";

class Buffs : public GameTest {
 protected:
  Buffs() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
  }
  const StatData& Bonus() { return StatDataAddMergeToDicSystem::GetStatData(StatDicEnum::MainBuff); }
  void Watch(std::string_view buffKey) {
    RunData<GetDataRealTime>().IsAddPass = true;  // with the pass no advertisement is shown
    Screen<BuffInventoryUIManager>().OnOpenUI();
    Screen<BuffInventoryUIManager>().OnAdSlotButtonClick(std::string(buffKey));
  }
  BuffData& Data(std::string_view buffKey) { return *BuffDataInfoSystem::GetBuffData(buffKey); }
};

TEST_F(Buffs, ExpireWithoutEndingOthers) {
  Watch(kAttack);
  Watch(kGold);
  EXPECT_GT(Bonus().DecreaseMonsterHpPerStat, 0);
  Data(kAttack).RemainDurationTime = .5;
  game->Run(1);
  EXPECT_FALSE(BuffCheckSystem::IsUseBuff(kAttack));
  EXPECT_EQ(Bonus().DecreaseMonsterHpPerStat, 0);
  EXPECT_GT(Bonus().GetGoldLastPerStat, 0);
}

TEST_F(Buffs, StartInTheirPopupAndCountDownBesideTheFight) {
  BuffInventoryUIManager& popup = Screen<BuffInventoryUIManager>();
  popup.OnOpenUI();
  auto& row = *popup.SlotContentUIDic["Slot_Content_Inventory"]
                   .Children()
                   .front()
                   ->Get<BuffInventoryItemSlotUIEntity>();
  const Text& used = row.TextUIDic["Set_Daily_Limit"];
  EXPECT_NE(used.Get().find("0/"), std::string::npos) << used.Get();
  row.ButtonUIDic["Ad_Button"].Tap();
  EXPECT_FALSE(BuffCheckSystem::IsUseBuff(row.EntityKey)) << "no advertisement is ready yet";
  RunData<GetDataRealTime>().IsAddPass = true;  // with the pass no advertisement is shown
  row.ButtonUIDic["Ad_Button"].Tap();
  EXPECT_TRUE(BuffCheckSystem::IsUseBuff(row.EntityKey));
  EXPECT_FALSE(popup.IsOpenUI());

  auto& mini = *Screen<BuffMiniInventoryUIManager>()
                    .SlotContentUIDic["Slot_Content_Mini"]
                    .Children()
                    .front()
                    ->Get<BuffInventoryMiniSlotUIEntity>();
  const Text& left = mini.TextUIDic["Set_Count"];
  Data(row.EntityKey).RemainDurationTime = 100;
  game->Run(1);
  EXPECT_TRUE(left.Get().starts_with("01:3")) << left.Get();
  mini.ButtonUIDic["Button_Inventory"].Tap();
  EXPECT_TRUE(popup.IsOpenUI());
  EXPECT_NE(used.Get().find("1/"), std::string::npos) << used.Get();
  EXPECT_TRUE(row.GetObjectUIDic["Get_Active_Buff"].IsActive());

  Data(row.EntityKey).RemainDurationTime = .1;
  game->Run(1);
  EXPECT_FALSE(mini.GetObjectUIDic["Get_Active_Buff"].IsActive());
  EXPECT_EQ(left.Get(), "");
}

TEST_F(Buffs, HaveADailyLimitAndCantStartWhileTheyRun) {
  const int limit = BuffDataInfoSystem::GetBuffInfo(kAttack).Daily_Limit;
  for (int i = 0; i <= limit; ++i) {
    Watch(kAttack);
    Watch(kAttack);
    EXPECT_EQ(Data(kAttack).DailyUseCount, std::min(i + 1, limit));
    Data(kAttack).RemainDurationTime = 0;
    game->Run(.1);
  }
  ResetDailyBuffs();
  Watch(kAttack);
  EXPECT_TRUE(BuffCheckSystem::IsUseBuff(kAttack));
}

TEST_F(Buffs, ContinueAfterARestart) {
  Watch(kAttack);
  game->Run(100);
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  game->Run(1);
  EXPECT_GT(Bonus().DecreaseMonsterHpPerStat, 0);
  EXPECT_NEAR(Data(kAttack).RemainDurationTime, 3500, 15);
}

TEST_F(Buffs, NeverExpireWithTheAdvertisementPass) {
  Watch(kGold);
  const double before = StatPlayerBattleDataSetSystem::GetNormalBattleData().DecreaseMonsterHpPer;
  ItemToInventorySystem::OnAddItemToInventory("Item_Ad_Pass", 1);
  ItemAdPassSystem::OnCheckSetAutoBuff();
  Data(kGold).RemainDurationTime = .1;
  game->Run(1);
  EXPECT_GT(Bonus().GetGoldLastPerStat, 0);
  EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattleData().DecreaseMonsterHpPer, before);
  for (const SceneObject* row :
       Screen<BuffMiniInventoryUIManager>().SlotContentUIDic["Slot_Content_Mini"].Children())
    EXPECT_TRUE(row->Get<BuffInventoryMiniSlotUIEntity>()->GetObjectUIDic["Get_Active_Buff"].IsActive());
}

// --- The hidden gift

class HiddenGift : public Buffs {
 protected:
  using Button = BuffHiddenUIManager::ButtonEnum;
  BuffHiddenUIManager& gift = Screen<BuffHiddenUIManager>();
  int Taken() { return GetData::PlayerBuffData()->BuffHiddenDailyCount; }
  bool WaitForIt(double seconds) {
    return game->RunUntil([this] { return gift.IsOpenUI(); }, seconds);
  }
};

TEST_F(HiddenGift, AppearsEveryFiveMinutesUpToTheDailyLimit) {
  RunData<GetDataRealTime>().IsAddPass = true;
  game->Run(700);  // past midnight, which restarts the wait
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  EXPECT_TRUE(WaitForIt(20));
  gift.OnCloseUI();
  ResetDailyBuffs();
  EXPECT_FALSE(WaitForIt(280));
  ASSERT_TRUE(WaitForIt(60));
  gift.ButtonUIDic[Button::Button_Get].Click();
  gift.ButtonUIDic[Button::Button_Accept].Click();
  EXPECT_EQ(Taken(), 1);
  EXPECT_FALSE(gift.IsOpenUI());
  EXPECT_FALSE(WaitForIt(280));
  ASSERT_TRUE(WaitForIt(60));
  gift.ButtonUIDic[Button::Button_Get].Click();
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_FALSE(gift.IsOpenUI());
  EXPECT_FALSE(UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack());
  EXPECT_EQ(Taken(), 1);
  GetData::PlayerBuffData()->BuffHiddenDailyCount = SettingSTO::GetInstance().BuffHiddenDailyLimit;
  EXPECT_FALSE(WaitForIt(400));
}

TEST_F(HiddenGift, GivesWhatItShows) {
  RunData<GetDataRealTime>().IsAddPass = true;
  for (int i = 0; i < SettingSTO::GetInstance().BuffHiddenDailyLimit; ++i) {
    gift.OnOpenUI();
    gift.ButtonUIDic[Button::Button_Get].Click();
    const std::string key(ItemPackSystem::GetFirstItemKey(gift.PickRewardPackKey));
    const std::string item = key == "Item_Stage_Gold" ? "Item_Gold" : key;
    const int64_t before = ItemGetInventorySystem::GetItemAmount(item);
    gift.ButtonUIDic[Button::Button_Accept].Click();
    EXPECT_EQ(GetWord::ShortNumber(double(ItemGetInventorySystem::GetItemAmount(item) - before)),
              gift.TextUIDic["Set_Item_Amount"].Get())
        << item;
  }
}

TEST_F(HiddenGift, DisappearsWithItsStage) {
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  for (const bool isCaught : {false, true})
    for (const StageEnum next : {StageEnum::MainWorld, StageEnum::HomeTown}) {
      StageStartSystem::OnStart(StageEnum::MainWorld);
      gift.OnOpenUI();
      if (isCaught) gift.ButtonUIDic[Button::Button_Get].Click();
      BuffHiddenRecordSystem::OnSetRewardMiss();
      DateTime& now = DataManager::GetInstance().ServerDateTime;
      now = now.AddSeconds(60);
      StageStartSystem::OnStart(next);
      EXPECT_FALSE(gift.IsOpenUI());
      EXPECT_LT(BuffHiddenRecordSystem::GetRemainSeconds(), 250)
          << "the wait for the next gift doesn't restart";
      EXPECT_FALSE(UIManager::GetInstance().AndroidBackButtonCloseSys.IsHaveStack());
    }
}

TEST_F(HiddenGift, ClosesWhenAcceptedAndCountsAfterTheAdvertisement) {
  StageStartSystem::OnStart(StageEnum::MainWorld);
  for (const bool isLoaded : {false, true}) {
    gift.OnOpenUI();
    gift.ButtonUIDic[Button::Button_Get].Click();
    gift.ButtonUIDic[Button::Button_Accept].Click();
    EXPECT_FALSE(gift.IsOpenUI());
    game->Run(60);
    EXPECT_EQ(Taken(), isLoaded);
  }
}

TEST_F(HiddenGift, IsSavedRightAfterTheAdvertisement) {
  RunData<GetDataRealTime>().IsAddPass = true;
  gift.OnOpenUI();
  gift.ButtonUIDic[Button::Button_Get].Click();
  gift.ButtonUIDic[Button::Button_Accept].Click();
  game->Run(2);
  Restart(kContentFolder, "device", .001);
  ASSERT_TRUE(game->StartToPlay());
  EXPECT_EQ(Taken(), 1);
}

// --- Hot time

TEST_F(Buffs, HotTimeFollowsTheClockAndGivesOneGift) {
  const HotTimeInfo& evening = EventSTO::GetInstance().HotTimeInfoDic.begin()->second;
  constexpr double kKorea = 9 * 3600;  // time zone of the tests' players, in seconds
  const auto bonusAt = [](DateTime localTime) {
    DataManager::GetInstance().ServerDateTime = localTime.AddSeconds(-kKorea);
    StatHotTimeSystem::OnCheckSetHotTimeSTO();
    return StatDataAddMergeToDicSystem::GetStatData(StatDicEnum::HotTime).GetGoldLastPerStat;
  };
  EXPECT_EQ(bonusAt(evening.Start_Date_Time.AddSeconds(-1)), 0);
  EXPECT_GT(bonusAt(evening.Start_Date_Time), 0);
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  Screen<HotTimeUIManager>().OnGiftButtonClick();
  Screen<HotTimeUIManager>().OnGiftButtonClick();
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond") - before, 300);
  EXPECT_GT(bonusAt(evening.End_Date_Time.AddSeconds(-1)), 0);
  EXPECT_EQ(bonusAt(evening.End_Date_Time), 0);
  EXPECT_FALSE(Screen<HotTimeUIManager>().IsOpenUI());
}

TEST_F(Buffs, HotTimeThatBeginsInTheTowerIsShownAfterwards) {
  GetData::PlayerMainStageData()->StageLevel = 100;
  StageStartSystem::OnStart(StageEnum::InfiniteTower);
  game->Run(5);
  const double toUtc = SecondsBetween(GetDateTime::GetServerLocalTime(), GetDateTime::GetServerTime());
  DataManager::GetInstance().ServerDateTime =
      EventSTO::GetInstance().HotTimeInfoDic.begin()->second.Start_Date_Time.AddSeconds(toUtc);
  StatHotTimeSystem::OnCheckSetHotTimeSTO();
  StageQuickIdleRewardSystem::OnNewDay();
  EXPECT_FALSE(Screen<HotTimeUIManager>().IsOpenUI());
  EXPECT_FALSE(Screen<QuickIdleRewardUIManager>().IsOpenUI());
  StageStartSystem::OnStart(StageEnum::MainWorld);
  EXPECT_TRUE(Screen<HotTimeUIManager>().IsOpenUI());
  EXPECT_TRUE(Screen<QuickIdleRewardUIManager>().IsOpenUI());
}

}  // namespace
}  // namespace Tessera
