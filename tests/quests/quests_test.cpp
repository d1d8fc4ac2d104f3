// Tests quests: how they count and reward what the player does.
#include <map>
#include <set>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "contents/content_records.h"
#include "core/data/setting_sto.h"
#include "core/events/moments.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "growth/relics/artifacts.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "mainscreen/main_icons.h"
#include "quests/achievements.h"
#include "quests/daily_quests.h"
#include "quests/look_at_dots.h"
#include "quests/quest_info.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_records.h"
#include "quests/quest_tracker.h"
#include "quests/seven_day_quests.h"
#include "quests/seven_day_screen.h"

namespace Tessera {
namespace {

using enum QuestConditionTargetEnum;
using Row = QuestListSlotUIEntity;

class Quests : public GameTest {
 protected:
  Quests() {
    EXPECT_TRUE(isPlaying);
    game->Run(.5);  // until the day's log-in is counted
  }
  int64_t Diamonds() { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); }
  int64_t PaidBy(Button& button) {
    const int64_t before = Diamonds();
    button.Tap();
    return Diamonds() - before;
  }
  double AllTime(QuestConditionTargetEnum target) {
    return QuestAccumulateRecordSystem::GetAccumulateData(target);
  }
  DateTime& ServerTime() { return DataManager::GetInstance().ServerDateTime; }

  const bool isPlaying = game->StartToPlay();  // comes first: the member below needs a player
  QuestData& quests = *GetData::PlayerQuestData();
};

TEST_F(Quests, ProgressCountsForTodayAndForAllTime) {
  const struct {
    double amount;
    QuestAddType type;
    double counted;
  } reports[] = {{7, QuestAddType::Add, 7}, {3, QuestAddType::Add, 10}, {5, QuestAddType::Current, 5}};
  for (const auto& [amount, type, counted] : reports) {
    QuestTracker::Set(Skill_Up_Count, amount, type);
    EXPECT_EQ(AllTime(Skill_Up_Count), counted);
    EXPECT_EQ(Quest::FromNowOnSystem::GetDataCount("Quest_Daily_Skill_Up"), counted);
  }
}

// Two daily quests must not have the same target, because only one of them would advance. The screen of the
// seven-day quests creates 11 entries in advance. If a day had more quests, its list would open with a delay.
TEST_F(Quests, DailyTargetsAreUniqueAndADayHasAtMostElevenQuests) {
  std::set<QuestConditionTargetEnum> daily;
  for (const auto& [key, quest] : QuestDailySTO::GetInstance().InfoDic)
    EXPECT_TRUE(daily.insert(quest.Condition_Target_Type).second)
        << key << " has the same target as another daily quest";
  std::map<int, int> days;
  for (const auto& [key, quest] : SevenDayQuestSTO::GetInstance().InfoDic) ++days[quest.Day];
  for (const auto& [day, count] : days) EXPECT_LE(count, 11) << "on day " << day;
}

// --- Daily quests

TEST_F(Quests, ClaimAllIncludesTheQuestThatTheClaimsComplete) {
  for (QuestConditionTargetEnum target : {Play_Time_Count, Enemy_Kill_Count, Skill_Use_Count, Skill_Up_Count,
                                          Equip_Upgrade_Count, Gacha_Equip_Count})
    QuestTracker::Set(target, 10'000, QuestAddType::Add);
  const int64_t before = Diamonds();
  EXPECT_EQ(QuestDailyAllClaimSystem::OnAllClaim(), 8) << "seven quests and the one that counts them";
  EXPECT_EQ(Diamonds() - before, 8 * 50) << "the chests aren't included";
  EXPECT_EQ(QuestDailyBonusSystem::GetDailyBonusPoint(), 80);
  EXPECT_EQ(QuestDailyAllClaimSystem::OnAllClaim(), 0);

  EXPECT_TRUE(QuestDailyBonusSystem::OnClaimed("Quest_Daily_Bonus_80"));
  EXPECT_FALSE(QuestDailyBonusSystem::OnClaimed("Quest_Daily_Bonus_80")) << "the chest is already empty";
  EXPECT_FALSE(QuestDailyBonusSystem::OnClaimed("Quest_Daily_Bonus_100")) << "the chest isn't unlocked yet";

  ResetDailyQuests();
  EXPECT_EQ(QuestDailyBonusSystem::GetDailyBonusPoint(), 0);
  EXPECT_FALSE(QuestDailySystem::OnClaimReward("Quest_Daily_Kill"));
  EXPECT_TRUE(QuestDailySystem::OnClaimReward("Quest_Daily_Online"))
      << "the log-in already counts for the new day";
}

// Relics at their maximum level can't be merged.
TEST_F(Quests, TheRelicQuestIsReachedWhenAllRelicsAreAtTheirMaximumLevel) {
  auto& relics = *GetData::PlayerInventoryData()->ArtifactInventoryDic;
  for (auto& [key, relic] : relics) relic.Level = ItemArtifactSystem::GetArtifactInfo(key)->Max_Level;
  --relics.begin()->second.Level;
  ResetDailyQuests();
  EXPECT_FALSE(QuestDailySystem::OnClaimReward("Quest_Daily_Artifact"));
  ++relics.begin()->second.Level;
  ResetDailyQuests();
  EXPECT_TRUE(QuestDailySystem::OnClaimReward("Quest_Daily_Artifact"));
}

TEST_F(Quests, TheTowerQuestIsReachedWhenAllFloorsAreCleared) {
  GetData::PlayerContentData()->InfiniteTowerLastClearFloor = SettingSTO::InfiniteTowerMaxFloor;
  ResetDailyQuests();
  EXPECT_TRUE(QuestDailySystem::OnClaimReward("Quest_Daily_Tower"));
}

// --- Achievements

TEST_F(Quests, AnAchievementPaysEachLevelOnce) {
  // Level N of this quest is complete at player level 50 * N. Level 100 is the end and pays nothing.
  const struct {
    int level;
    double count;
    int levelsPaid;
  } cases[] = {{1, 49, 0},  {1, 50, 1},   {1, 175, 3},   {3, 175, 1},  {4, 175, 0},
               {6, 175, 0}, {98, 9e9, 2}, {100, 9e9, 0}, {120, 9e9, 0}};
  QuestCheckData& quest = *quests.AchieveQuestDic->Find("Quest_Achieve_Level");
  for (const auto& [level, count, levelsPaid] : cases) {
    quest.QuestGoalLevel = level;
    QuestTracker::Set(Current_Level, count, QuestAddType::Current);
    const int64_t before = Diamonds();
    EXPECT_EQ(QuestAchieveAllClaimSystem::OnAllClaim(), levelsPaid > 0);
    EXPECT_EQ(quest.QuestGoalLevel, level + levelsPaid) << level << " with " << count;
    EXPECT_EQ(Diamonds() - before, levelsPaid * 100);
  }
}

// --- Seven days

TEST_F(Quests, SevenDayQuestsOpenByDateAndEndAfterAMonth) {
  const DateTime start = DateTime::Utc({2026, 5, 4, 23, 50});
  quests.SevenDayStartDateTime = start;
  const struct {
    double days;
    int day;
    bool isOver;
  } cases[] = {{-2, 1, false}, {0, 1, false},    {.01, 2, false}, {5.9, 7, false},
               {20, 7, false}, {30.9, 7, false}, {31, 7, true}};
  for (const auto& [days, day, isOver] : cases) {
    ServerTime() = start.AddDays(days);
    EXPECT_EQ(QuestSevenDayRecordSystem::GetCurrentPlayDay(), day) << days;
    EXPECT_EQ(QuestSevenDayCheckSystem::IsOverEndDay(), isOver) << days;
  }
}

TEST_F(Quests, ADayThatOpensLaterIncludesEarlierProgress) {
  quests.SevenDayStartDateTime = ServerTime();
  QuestSevenDayStartSystem::OnCheckSetDay();
  EXPECT_EQ(quests.SevenDayQuestPlayDic.size(), 10u);
  QuestTracker::Set(Enemy_Kill_Count, 4000, QuestAddType::Add);
  EXPECT_TRUE(QuestSevenDayClaimSystem::OnClaim("Seven_Day_Quest_Kill_1"));
  EXPECT_FALSE(QuestSevenDayClaimSystem::OnClaim("Seven_Day_Quest_Kill_1"))
      << "the reward is already claimed";
  EXPECT_FALSE(QuestSevenDayClaimSystem::OnClaim("Seven_Day_Quest_Kill_2")) << "the quest isn't unlocked yet";

  ServerTime() = ServerTime().AddDays(1);
  QuestSevenDayStartSystem::OnCheckSetDay();
  EXPECT_TRUE(QuestSevenDayClaimSystem::OnClaim("Seven_Day_Quest_Kill_2"));
  EXPECT_EQ(QuestSevenDayRecordSystem::GetClearBonusPoint(), 2);
}

// --- The screens

TEST_F(Quests, DailyQuestsPayAtATapAndTheirPointsOpenChests) {
  QuestListUIManager& screen = Screen<QuestListUIManager>();
  Row& kills = *screen.DailySlotDic["Quest_Daily_Kill"];
  Button& claim = kills.ButtonUIDic[Row::ButtonEnum::Claim_Button];
  auto& chest = *screen.DailyBonusSlotDic["Quest_Daily_Bonus_20"];
  const std::string reward = kills.TextUIDic[Row::TextEnum::Set_Reward_Amount].Get();
  const int goal = QuestDataInfoSystem::GetDailyInfo("Quest_Daily_Kill")->Conditon_Count;
  for (const int count : {goal - 1, goal}) {
    QuestTracker::Set(Enemy_Kill_Count, count, QuestAddType::Current);
    screen.OnOpenUI();
    EXPECT_EQ(kills.TextUIDic[Row::TextEnum::Set_Progress_Count].Get(),
              std::to_string(count) + " / " + std::to_string(goal));
    EXPECT_EQ(std::to_string(PaidBy(claim)), count == goal ? reward : "0");
  }
  EXPECT_FALSE(claim.Object().IsActive()) << "the button for the advertisement takes its place";
  EXPECT_EQ(PaidBy(chest.ButtonUIDic["Button_Claim"]), 0);
  EXPECT_GT(PaidBy(screen.ButtonUIDic["Button_Daily_All_Claim"]), 0) << "the log-in";
  EXPECT_TRUE(chest.GetObjectUIDic["Get_Ready"].IsActive());
  EXPECT_GT(PaidBy(chest.ButtonUIDic["Button_Claim"]), 0);
  EXPECT_FALSE(chest.GetObjectUIDic["Get_Ready"].IsActive());
}

TEST_F(Quests, AnAchievementPaysAtATapAndThenAsksForMore) {
  QuestListUIManager& screen = Screen<QuestListUIManager>();
  QuestTracker::Set(Enemy_Kill_Count,
                    3 * QuestDataInfoSystem::GetAchieveInfo("Quest_Achieve_Kill")->Quest_Section,
                    QuestAddType::Current);
  QuestDailyAllClaimSystem::OnAllClaim();  // the other tab has no rewards left
  screen.OnOpenUI();
  screen.ButtonUIDic["Tab_Achieve"].Tap();
  Row& kills = *screen.AchieveSlotDic["Quest_Achieve_Kill"];
  const Text& progress = kills.TextUIDic[Row::TextEnum::Set_Progress_Count];
  const std::string before = progress.Get();
  const int64_t reward = PaidBy(kills.ButtonUIDic[Row::ButtonEnum::Claim_Button]);
  EXPECT_GT(reward, 0);
  EXPECT_NE(progress.Get(), before);
  EXPECT_EQ(PaidBy(screen.ButtonUIDic["Button_Achieve_All_Claim"]), 2 * reward) << "two more levels";
}

TEST_F(Quests, AnAdvertisementPaysTheRewardASecondTime) {
  QuestListUIManager& screen = Screen<QuestListUIManager>();
  screen.OnOpenUI();
  Row& slot = *screen.DailySlotDic["Quest_Daily_Online"];
  Button& ad = slot.ButtonUIDic[Row::ButtonEnum::Ad_Button];
  const int64_t before = Diamonds();
  slot.ButtonUIDic[Row::ButtonEnum::Claim_Button].Tap();
  EXPECT_EQ(Diamonds() - before, 50);
  // The first tap only loads an advertisement, and the last one has nothing left to pay.
  for (const int64_t paid : {50, 100, 100}) {
    EXPECT_EQ(ad.Object().IsActive(), Diamonds() - before < 100);
    ad.Click();
    game->Run(5);
    EXPECT_EQ(Diamonds() - before, paid);
  }
  EXPECT_TRUE(slot.ImageUIic[Row::ImageEnum::Set_Layer_Claimed].Object().IsActive());
}

TEST_F(Quests, EachDayPaysTheSameRewardsAgain) {
  constexpr std::string_view kQuest = "Quest_Daily_Kill";
  const int goal = QuestDataInfoSystem::GetDailyInfo(kQuest)->Conditon_Count;
  for (int day = 0; day < 2; ++day) {
    ResetDailyQuests();
    QuestTracker::Set(Enemy_Kill_Count, goal - 1, QuestAddType::Add);
    EXPECT_FALSE(QuestDailySystem::OnClaimReward(kQuest)) << "yesterday's monsters don't count";
    QuestTracker::Set(Enemy_Kill_Count, 1, QuestAddType::Add);
    EXPECT_TRUE(QuestDailySystem::OnClaimReward(kQuest));
    EXPECT_TRUE(QuestAdCheckSystem::OnClaimAdReward(kQuest));
    EXPECT_TRUE(QuestDailySystem::OnClaimReward("Quest_Daily_Online"));
    EXPECT_TRUE(QuestDailyBonusSystem::OnClaimed("Quest_Daily_Bonus_20"));
  }
}

TEST_F(Quests, YesterdaysAdvertisementDoesntCountForToday) {
  const auto isClaimed = [] { return QuestAdCheckSystem::IsDailyQuestAdClaimed("Quest_Daily_Online"); };
  EXPECT_TRUE(QuestDailySystem::OnClaimReward("Quest_Daily_Online"));
  ResetDailyQuests();  // a new day begins while the advertisement is shown
  EXPECT_TRUE(QuestAdCheckSystem::OnClaimAdReward("Quest_Daily_Online"));
  EXPECT_FALSE(isClaimed());
  EXPECT_TRUE(QuestDailySystem::OnClaimReward("Quest_Daily_Online"));
  EXPECT_TRUE(QuestAdCheckSystem::OnClaimAdReward("Quest_Daily_Online"));
  EXPECT_TRUE(isClaimed());
}

TEST_F(Quests, ANewDayResetsTheOpenList) {
  QuestListUIManager& screen = Screen<QuestListUIManager>();
  screen.OnOpenUI();
  Button& claim = screen.DailySlotDic["Quest_Daily_Kill"]->ButtonUIDic[Row::ButtonEnum::Claim_Button];
  QuestTracker::Set(Enemy_Kill_Count, 10'000, QuestAddType::Add);
  game->Run(2);
  EXPECT_TRUE(claim.IsInteractable()) << "an open screen also shows progress";
  ResetDailyQuests();
  claim.Tap();
  EXPECT_FALSE(claim.IsInteractable());
  EXPECT_EQ(QuestDailyBonusSystem::GetDailyBonusPoint(), 0);
}

TEST_F(Quests, ACompletedQuestLightsTheRedDots) {
  MainIconUIManager& icons = Screen<MainIconUIManager>();
  for (const NewIconObjectEnum dot : {NewIconObjectEnum::MainIconQuest, NewIconObjectEnum::Quest_Daily_Tab,
                                      NewIconObjectEnum::Quest_Archive_Tab})
    AlarmManager::GetInstance().NewIconAreaSys.OnHide(dot);
  QuestTracker::Set(Enemy_Kill_Count, 10'000, QuestAddType::Add);
  EXPECT_TRUE(IsDotOn(NewIconObjectEnum::MainIconQuest));
  EXPECT_TRUE(IsDotOn(NewIconObjectEnum::Quest_Daily_Tab));
  EXPECT_TRUE(IsDotOn(NewIconObjectEnum::Quest_Archive_Tab));

  // An update of the game has removed this quest.
  quests.SevenDayQuestPlayDic["Seven_Day_Quest_Of_Old"].IsGoal = true;
  icons.OnOpenUI();
  EXPECT_FALSE(IsDotOn(NewIconObjectEnum::MainIconSevenDayQuest))
      << "the seven-day quests haven't started yet";
  QuestSevenDayStartSystem::OnCheckSetDay();
  icons.OnOpenUI();
  EXPECT_TRUE(IsDotOn(NewIconObjectEnum::MainIconSevenDayQuest))
      << "the reward for the log-in can be claimed";
  for (const auto& [key, quest] : SevenDayQuestSTO::GetInstance().InfoDic)
    QuestSevenDayClaimSystem::OnClaim(key);
  icons.OnOpenUI();
  EXPECT_FALSE(IsDotOn(NewIconObjectEnum::MainIconSevenDayQuest));
}

TEST_F(Quests, TextsShowCountsInTheRightUnit) {
  const struct {
    QuestConditionTargetEnum target;
    double count;
    const char *number, *sentence;
  } cases[] = {{Play_Time_Count, 1'230, "20", "Play for 20 minutes"},
               {Stage_Clear_Index_No, 425, "9-25", "Reach stage 9-25"},
               {Stage_Clear_Index_No, 0, "1-1", "Reach stage 1-1"},
               {Enemy_Kill_Count, 16'000, "16000", "Beat 16000 monsters"}};
  for (const auto& [target, count, number, sentence] : cases) {
    EXPECT_EQ(QuestNumberText(target, count), number);
    EXPECT_EQ(QuestNameText("Lang_Quest_Goal_" + std::string(EnumName(target)), target, int(count)),
              sentence);
  }
}

TEST_F(Quests, EachOfTheSevenDaysHasItsOwnQuestsWhosePointsOpenAChest) {
  const SevenDayQuestSTO& table = SevenDayQuestSTO::GetInstance();
  const int killed = table.InfoDic.Find("Seven_Day_Quest_Kill_1")->Conditon_Count;
  quests.SevenDayStartDateTime = ServerTime().AddDays(-1);
  QuestTracker::Set(Enemy_Kill_Count, killed, QuestAddType::Current);
  SevenDayQuestUIManager& screen = Screen<SevenDayQuestUIManager>();
  screen.OnOpenUI();
  const auto pays = [](Button& button, std::string_view rewardPack) {
    const std::string reward = ItemPackSystem::GetFirstPackItem(rewardPack).ItemKey;
    const int64_t before = ItemGetInventorySystem::GetItemAmount(reward);
    button.Tap();
    return ItemGetInventorySystem::GetItemAmount(reward) > before;
  };
  for (const int day : {2, 1}) {
    screen.TabSlotList[size_t(day - 1)].ButtonUIDic["Button_Tab"].Tap();
    for (size_t row = 0; row < screen.QuestSlotList.Count(); ++row) {
      SevenDayQuestListSlotUIEntity& quest = screen.QuestSlotList[row];
      const SevenDayQuestInfo& info = *table.InfoDic.Find(quest.QuestKey);
      EXPECT_EQ(info.Day, day) << quest.QuestKey;
      if (info.Condition_Target_Type != Enemy_Kill_Count) continue;
      EXPECT_EQ(quest.TextUIDic["Set_Progress_Count"].Get(),
                std::to_string(killed) + "/" + std::to_string(info.Conditon_Count));
      EXPECT_EQ(pays(quest.ButtonUIDic["Claim_Button"], info.Reward_Item_Pack_Key), day == 1);
    }
  }

  Button& chest = screen.BonusSlotList[0].ButtonUIDic["Button_Claim"];
  const std::string& prize = table.BonusDic.begin()->second.Reward_Item_Pack_Key;
  EXPECT_FALSE(pays(chest, prize));
  for (const auto& [key, info] : table.InfoDic)
    if (info.Day == 1)
      QuestTracker::Set(info.Condition_Target_Type, info.Conditon_Count, QuestAddType::Current);
  screen.OnSelectTab(1);
  screen.ButtonUIDic["Button_All_Claim"].Tap();
  EXPECT_TRUE(pays(chest, prize));
  EXPECT_FALSE(pays(chest, prize)) << "the chest is already empty";
}

TEST_F(Quests, LaterDaysAreMarkedAsClosed) {
  SevenDayQuestUIManager& screen = Screen<SevenDayQuestUIManager>();
  for (const int today : {3, 7}) {
    quests.SevenDayStartDateTime = ServerTime().AddDays(1 - today);
    screen.OnOpenUI();
    for (int day = 1; day <= 7; ++day)
      EXPECT_EQ(screen.TabSlotList[size_t(day - 1)].GetObjectUIDic["Get_Closed"].IsActive(), day > today)
          << day << " on day " << today;
  }
}

TEST_F(Quests, OnlyDaysThatHaveBegunCanBeOpened) {
  quests.SevenDayStartDateTime = ServerTime().AddDays(-2);
  SevenDayQuestUIManager& screen = Screen<SevenDayQuestUIManager>();
  screen.OnOpenUI();
  EXPECT_EQ(screen.SelectedTabDay, 3);
  using Tab = SevenDayQuestTabSlotUIEntity;
  for (const auto& [day, selected] : {std::pair(5, 3), std::pair(1, 1)}) {
    screen.TabSlotList[size_t(day - 1)].ButtonUIDic[Tab::ButtonEnum::Button_Tab].Tap();
    EXPECT_EQ(screen.SelectedTabDay, selected);
  }
  QuestTracker::Set(Skill_Up_Count, 50, QuestAddType::Add);
  screen.OnSelectTab(1);
  screen.ButtonUIDic[SevenDayQuestUIManager::ButtonEnum::Button_All_Claim].Tap();
  EXPECT_EQ(QuestSevenDayRecordSystem::GetClearBonusPoint(), 2)
      << "the quests for the log-in and for the skills";

  quests.SevenDayStartDateTime = ServerTime().AddDays(-3);
  Happened(Moment::NewDay);
  screen.OnSelectTab(4);
  EXPECT_TRUE(screen.ButtonUIDic[SevenDayQuestUIManager::ButtonEnum::Button_All_Claim].IsInteractable())
      << "the log-in also counts on a day that begins on the open screen";
  quests.SevenDayStartDateTime = ServerTime().AddDays(-4);
  screen.OnSelectTab(5);
  EXPECT_TRUE(screen.ButtonUIDic[SevenDayQuestUIManager::ButtonEnum::Button_All_Claim].IsInteractable())
      << "also between midnight and the moment when the game notices the new day";

  quests.SevenDayStartDateTime = ServerTime().AddDays(-31);
  screen.OnCloseUI();
  screen.OnOpenUI();
  EXPECT_FALSE(screen.IsOpenUI());
}

}  // namespace
}  // namespace Tessera
