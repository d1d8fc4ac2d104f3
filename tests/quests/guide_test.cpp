// The way of a new player: what opens, which goal comes next, and who explains it.
#include <algorithm>
#include <functional>
#include <set>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/documents/user_info_records.h"
#include "account/title/server_notice.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "contents/content_records.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_tab.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/global_menu.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/guide_quests.h"
#include "quests/guide/guide_repeats.h"
#include "quests/guide/tutorial_highlight.h"
#include "quests/open_notice.h"
#include "quests/quest_list_screen.h"
#include "quests/quest_records.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "shop/ad_rewards.h"
#include "skills/skill_data_info.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_presets.h"
#include "skills/skill_tables.h"
#include "social/mail/mail_list.h"
#include "stats/formulas/growth_formulas.h"

namespace Tessera {
namespace {

using enum QuestConditionTargetEnum;

class Guide : public GameTest {
 protected:
  Guide() {
    EXPECT_TRUE(isPlaying);
    game->Run(.5);
  }
  void TapBar() { bar.ButtonUIDic["Button_Check"].Click(); }
  // Does what the current goal asks for, and nothing more.
  void ReachGoal() {
    const GuideGoal goal = GuideGoal::Current();
    QuestTracker::Set(goal.target, goal.goal - goal.count, QuestAddType::Add);
    EXPECT_TRUE(GuideGoal::Current().isReached) << goal.nameKey;
  }

  const bool isPlaying = game->StartToPlay();  // before the members that need a player
  GuideQuestUIManager& bar = Screen<GuideQuestUIManager>();
  QuestData& quests = *GetData::PlayerQuestData();
  int& stage = GetData::PlayerMainStageData()->StageLevel;
};

// --- Goals

TEST_F(Guide, LeadsFromTheFirstGoalToTheLastAndOnInACircle) {
  const size_t goals = GuideQuestSTO::GetInstance().Dic.size();
  int lastIndex = 0;
  for (size_t i = 0; i < goals; ++i) {
    const std::string key = GuideQuestDataSystem::GetCurrentGuideQuestKey();
    const int index = GuideQuestInfoSystem::GetGuideQuestInfo(key)->Index_No;
    EXPECT_GT(index, lastIndex);
    lastIndex = index;
    if (!GuideGoal::Current().isReached) {
      TapBar();  // leads somewhere, and pays nothing
      EXPECT_EQ(GuideQuestDataSystem::GetCurrentGuideQuestKey(), key);
      Screen<GlobalMenuUIManager>().OnMenuAllClose();
      ReachGoal();
    }
    TapBar();
  }
  EXPECT_EQ(quests.GuideQuestClearList->size(), goals);
  EXPECT_TRUE(DataManager::GetInstance().IsGuideQuestEndAndRepeatStart);

  const std::string& current = quests.GuideQuestRepeatPlayUseData->PlayQuestKey;
  for (const char* key : {"Guide_Repeat_1", "Guide_Repeat_2", "Guide_Repeat_3", "Guide_Repeat_4",
                          "Guide_Repeat_5", "Guide_Repeat_6", "Guide_Repeat_1", "Guide_Repeat_2"}) {
    EXPECT_EQ(current, key);
    EXPECT_EQ(GuideGoal::Current().count, 0) << "each round counts anew";
    ReachGoal();
    TapBar();
  }
}

TEST_F(Guide, PaysAGoalOnce) {
  const auto diamonds = [] { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); };
  const int64_t before = diamonds();
  TapBar();
  EXPECT_EQ(diamonds(), before);
  ReachGoal();
  TapBar();
  EXPECT_EQ(diamonds(), before + 50);
  TapBar();
  EXPECT_EQ(diamonds(), before + 50);
}

TEST_F(Guide, CountsFromNowOnOrFromTheFirstDay) {
  const auto play = [&](std::string_view key, QuestConditionTimeEnum time) {
    *quests.GuideQuestPlayUseData = {.QuestKey = std::string(key), .QuestConditionTimeType = time};
  };
  QuestTracker::Set(Enemy_Kill_Count, 5000, QuestAddType::Add);
  QuestTracker::Set(Gold_Up_Atk_Count, 5000, QuestAddType::Current);
  play("Guide_26", QuestConditionTimeEnum::From_Now_On);
  QuestTracker::Set(Enemy_Kill_Count,
                    int(GuideQuestSTO::GetInstance().Dic.Find("Guide_26")->Conditon_Count) - 1,
                    QuestAddType::Add);
  EXPECT_FALSE(GuideGoal::Current().isReached);
  QuestTracker::Set(Enemy_Kill_Count, 1, QuestAddType::Add);
  EXPECT_TRUE(GuideGoal::Current().isReached);
  play("Guide_30", QuestConditionTimeEnum::All);
  EXPECT_TRUE(GuideGoal::Current().isReached);
}

TEST_F(Guide, NobodyTakesASkillOutToPutItInAgain) {
  stage = 20;  // two slots are open
  const int preset = SkillPresetSystem::GetCurrentPresetNumber();
  const auto& skills = SkillSTO::GetInstance().ActiveDic;
  for (auto skill = skills.begin(); SkillActiveSlotSystem::IsHaveEmptySlot(preset); ++skill) {
    *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_18"};
    bar.OnOpenUI();
    EXPECT_FALSE(GuideGoal::Current().isReached);
    SkillActiveSlotSystem::OnEquipToSlot(skill->first, preset);
  }
  bar.OnOpenUI();
  EXPECT_TRUE(GuideGoal::Current().isReached);
}

TEST_F(Guide, OnlyASkillInItsSlotReachesTheGoal) {
  stage = 5;  // the first slot is open
  constexpr std::string_view kSkill = "Item_Skill_Active_02";
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_06"};
  SkillEquipUIManager& slots = Screen<SkillEquipUIManager>();
  for (const bool isLearned : {false, true}) {
    SkillDataInfoSystem::GetSkillInventoryData(kSkill)->IsGet = isLearned;
    slots.OnOpenUI(1);
    slots.OnEquipButtonClick(kSkill);
    slots.OnCloseUI();
    EXPECT_EQ(GuideGoal::Current().isReached, isLearned);
  }
}

// With the pass no advertisement is ever shown, and the chain has to go on.
TEST_F(Guide, AdvertisementsAreWatchedOrSparedByThePass) {
  auto& goal = *const_cast<GuideQuestSTO&>(GuideQuestSTO::GetInstance()).Dic.Find("Guide_30");
  const GuideQuestInfo asItWas = goal;
  goal.Condition_Target_Type = Click_Ad_Count;
  goal.Conditon_Count = 1;
  for (const bool hasPass : {false, true}) {
    quests.AccumulateDic->Find("Click_Ad_Count")->Count = 0;
    *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_30"};
    EXPECT_FALSE(GuideGoal::Current().isReached);
    if (hasPass) {
      GiveSentItems({{.ItemKey = "Item_Ad_Pass", .Amount = 1}});
    } else {
      AdManager::OnShowAd([] {});  // the first tap only loads one
      game->Run(5);
      AdManager::OnShowAd([] {});
      game->Run(5);
    }
    EXPECT_TRUE(GuideGoal::Current().isReached) << hasPass;
    EXPECT_TRUE(bar.ImageUIic["Set_Active"].Object().IsActiveSelf());
  }
  goal = asItWas;
}

TEST_F(Guide, WhoIsStuckIsLedToWhatHeOwnsAndHasNotUsed) {
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_12"};
  const auto menuAfterTap = [&] {
    Screen<GlobalMenuUIManager>().OnMenuAllClose();
    TapBar();
    return Screen<GlobalMenuUIManager>().activeMenuEnum;
  };
  const auto hold = [](std::string_view itemKey, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(itemKey, 0);
    ItemGetInventorySystem::GetItemInventoryData(itemKey)->Amount = amount;
  };
  hold("Item_Diamond", 0);
  hold("Item_Enchant_Stone", 0);
  hold("Item_Gold", 0);
  GetData::PlayerTitleData()->NowExp = 0;
  EXPECT_EQ(menuAfterTap(), "") << "first he has to press Advance";
  DataManager::GetInstance().IsStageBreakThrough = true;
  EXPECT_EQ(menuAfterTap(), "AbilityInventoryUI") << "training is always there";

  const auto tab = [] {
    auto& pages = Screen<AbilityInventoryUIManager>().TabContentUIDic;
    return pages["Tab_Content_Artifact"].IsActiveSelf() ? "relics" : "training";
  };
  hold("Item_Artifact_03", 5);
  menuAfterTap();
  EXPECT_EQ(tab(), std::string("training")) << "gold strengthens nobody";
  hold("Item_Artifact_05", 5);
  menuAfterTap();
  EXPECT_EQ(tab(), std::string("relics"));
  hold("Item_Artifact_05", 0);

  hold("Item_Enchant_Stone", 1'000);
  EXPECT_EQ(menuAfterTap(), "EquipmentInventoryUI");
  hold("Item_Diamond", 750);
  EXPECT_EQ(menuAfterTap(), "GachaInventoryUI");

  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_23"};  // twenty draws of gear
  EXPECT_EQ(menuAfterTap(), "GachaInventoryUI");
  hold("Item_Diamond", 0);
  EXPECT_EQ(menuAfterTap(), "");
  EXPECT_TRUE(Screen<QuestListUIManager>().IsOpenUI()) << "quests pay the diamonds that he lacks";
}

// A roll changes all cards that aren't locked.
TEST_F(Guide, WhoIsStuckRollsAnEmptyCardAndKeepsTheGoodOne) {
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_26"};  // sixty kills
  ItemToInventorySystem::OnAddItemToInventory("Item_Stat_Dice", 1'000);
  GetData::PlayerTitleData()->ClassGradeLevel = 2;
  AbilityClassGradeDataInfoSystem::GetClassCardPresetData(1);
  AbilityClassGradeCardStatRandomSystem::SetStatToCard(1, 1, "Card_Attack_D", 1);

  auto& page = *Screen<AbilityInventoryUIManager>().Object().GetInChildren<AbilityClassTabUIEntity>();
  const auto isPointedAt = [&](Button& button) {
    game->Run(5);  // until the last pointer has gone
    GetData::PlayerTitleData()->NowExp = 0;
    Screen<GlobalMenuUIManager>().OnMenuAllClose();
    TapBar();
    return std::ranges::any_of(UIManager::GetInstance().Object().Children(), [&](const SceneObject* screen) {
      const auto* pointer = screen->Get<GuidePointerComponent>();
      return pointer && pointer->PointsAt(button.Object());
    });
  };
  Button& lock = page.ClassChallengeSlotUIEntityDic[1]->ButtonUIDic["Button_Upgrade_Lock"];
  Button& roll = page.ButtonUIDic["Button_Class_Ability_Set"];
  EXPECT_TRUE(isPointedAt(lock));
  lock.Click();
  EXPECT_TRUE(isPointedAt(roll));
  AbilityClassGradeCardStatRandomSystem::SetStatToCard(1, 2, "Card_Gold_SS", 1);
  EXPECT_TRUE(isPointedAt(roll)) << "gold strengthens nobody";
  AbilityClassGradeCardStatRandomSystem::SetStatToCard(1, 2, "Card_Critical_D", 1);
  EXPECT_FALSE(isPointedAt(roll));
}

TEST_F(Guide, TheHandPointsAtATrainingThatCanBePaid) {
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_03"};  // a hundred levels of attack
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  constexpr std::string_view kTrained = "Ability_Gold_AttackStat";
  const auto priceOf = [&](int levels) {
    return Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(kTrained, levels);
  };
  ItemToInventorySystem::OnAddItemToInventory("Item_Gold", 0);
  int64_t& gold = ItemGetInventorySystem::GetItemInventoryData("Item_Gold")->Amount;
  const struct {
    int trained, canPay, levelsAPress;
  } cases[] = {{0, 100, 100}, {0, 99, 10}, {0, 9, 1}, {50, 100, 10}, {95, 100, 1}};
  for (const auto& [trained, canPay, levelsAPress] : cases) {
    QuestTracker::Set(Gold_Up_Atk_Count, trained, QuestAddType::Current);
    gold = priceOf(canPay);
    Screen<GlobalMenuUIManager>().OnMenuAllClose();
    TapBar();
    EXPECT_EQ(hero.UpgradePerCount, levelsAPress) << trained << " trained, gold for " << canPay;
    EXPECT_EQ(hero.PointsPerCount, 1);
  }
}

// --- Unlocks

TEST_F(Guide, FeaturesOpenAtTheirStageAndStayOpen) {
  const struct {
    std::string_view key;
    int stage;
    std::string_view opensAt;
  } cases[] = {{"Content_Spin_King", 31, "1-32"},
               {"Content_Spin_King", 32, ""},
               {"Content_Duel", 50, "2-1"},
               {"Content_Duel", 900, ""}};
  std::string name;
  for (const auto& [key, reached, opensAt] : cases) {
    stage = reached;
    EXPECT_EQ(OpenCheckSystem::IsNotYetOpen(key, name), !opensAt.empty()) << key << " at " << reached;
    EXPECT_EQ(name, opensAt);
  }
  EXPECT_TRUE(OpenCheckSystem::IsNotYetOpen("Content_Unheard_Of", name));
  stage = 129;
  EXPECT_TRUE(OpenCheckSystem::IsSkillSlotOpen(2));
  EXPECT_FALSE(OpenCheckSystem::IsSkillSlotOpen(3));
}

TEST_F(Guide, EachNameStaysThreeSecondsOnTheBanner) {
  stage = 4;  // the day's gift doesn't wait
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // no victory takes its place
  game->Run(5);
  OpenNoticeUIManager& banner = Screen<OpenNoticeUIManager>();
  const Text& name = banner.TextUIDic["Set_Notice"];
  banner.OnOpenUI("Duels");
  banner.OnOpenUI("Chat");
  game->Run(2.8);
  EXPECT_EQ(name.Get(), "Duels");
  game->Run(3);
  EXPECT_EQ(name.Get(), "Chat");
  EXPECT_TRUE(banner.IsOpenUI());
  game->Run(.5);
  EXPECT_FALSE(banner.IsOpenUI());
}

// --- Talks

TEST_F(Guide, AStoryEndsOnceHoweverItEnds) {
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  int ends = 0;
  const auto play = [&](std::vector<std::string> lines) {
    ends = 0;
    talk.OnOpenStoryUI(std::move(lines), [&] { ++ends; });
  };
  const auto tap = [&](std::string_view button) { talk.ButtonUIDic[button].Click(); };

  play({"Guide_01_1", "Guide_01_2", "Guide_01_3"});
  tap("Button_Next");
  tap("Button_Next");
  EXPECT_EQ(ends, 0);
  tap("Button_Next");
  EXPECT_EQ(ends, 1);
  EXPECT_FALSE(talk.IsOpenUI());

  play({"Guide_01_1", "Guide_01_2"});
  tap("Button_Skip");
  tap("Button_Skip");
  EXPECT_EQ(ends, 1);

  play({"Guide_01_1", "Guide_01_2"});
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_EQ(ends, 1) << "the stage waits for it";

  play({});
  EXPECT_EQ(ends, 1);
}

TEST_F(Guide, WhoIsCutOffGoesOnWhereHeWas) {
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  EXPECT_FALSE(talk.IsGuideSeen()) << "the wall is up";
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // nobody else interrupts
  talk.OnCloseUI();
  quests.GuideQuestPlayUseData->DialogueKeyList = {"Guide_01_1", "Guide_01_2", "Guide_01_3"};
  bar.OnOpenUI();
  const auto boss = [&] {
    Screen<BossLifeUIManager>().OnOpenUI("Judge Jackgrin");
    game->Run(.2);
    EXPECT_FALSE(talk.IsGuideSeen()) << "his life is shown there";
    Screen<BossLifeUIManager>().OnCloseUI();
  };
  const auto helper = [&] {
    Screen<PlayerBattleUIManager>().OnOpenUI();
    game->Run(.2);
    EXPECT_FALSE(talk.IsGuideSeen()) << "so is the helper's";
    Screen<PlayerBattleUIManager>().OnCloseUI();
  };
  const auto story = [&] {
    talk.OnOpenStoryUI({"Guide_03_1"}, {});
    talk.OnCloseStoryUI();
    bar.OnOpenUI();
  };
  const struct {
    const char* what;
    double secondsSeen;
    std::function<void()> cutOff;
    size_t linesLeft;
  } course[] = {{"hardly begun", 1, helper, 3},
                {"nearly read", 4, boss, 2},
                {"a story begins", 1, story, 2},
                {"and another one", 1, story, 2},
                {"nearly read, too", 6, boss, 1}};
  for (const auto& [what, secondsSeen, cutOff, linesLeft] : course) {
    game->Run(secondsSeen);
    EXPECT_TRUE(talk.IsGuideSeen()) << what;
    cutOff();
    game->Run(.2);
    EXPECT_EQ(quests.GuideQuestPlayUseData->DialogueKeyList.size(), linesLeft) << what;
  }
  talk.ButtonUIDic["Button_Guide_Next"].Click();
  EXPECT_TRUE(quests.GuideQuestPlayUseData->DialogueKeyList.empty());
  bar.OnOpenUI();
  EXPECT_FALSE(talk.IsOpenUI());
}

TEST_F(Guide, WhatWasReadIsNotSaidAgain) {
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // nobody else interrupts
  RunData<ServerNoticeContainer>() = {.NoticeList = {{"Welcome", "Welcome"}}, .ShowTime = 60};
  Screen<ServerNoticeUIManager>().OnOpenUI();
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  std::set<std::string> said;
  for (int line = 0; line < 3; ++line) {
    game->Run(15);
    said.insert(talk.TextUIDic["Set_Guide_Talk"].Get());
    EXPECT_EQ(talk.IsGuideSeen(), line < 2) << "the notice waits until all is said";
    bar.OnOpenUI();  // as after each content's fight
    Screen<BossLifeUIManager>().OnOpenUI("Judge Jackgrin");
    game->Run(.5);
    Screen<BossLifeUIManager>().OnCloseUI();
  }
  EXPECT_EQ(said.size(), 3u);
  EXPECT_FALSE(talk.IsOpenUI());
  EXPECT_TRUE(quests.GuideQuestPlayUseData->DialogueKeyList.empty());
}

TEST_F(Guide, NobodyHearsHowToDoWhatHeHasDone) {
  stage = 4;  // the day's gift doesn't wait
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // nobody interrupts
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  const auto begin = [&](std::string_view key) {
    talk.OnCloseUI();
    *quests.GuideQuestPlayUseData = {.QuestKey = std::string(key), .DialogueKeyList = {"Guide_38_1"}};
    bar.OnOpenUI();
    game->Run(.5);
  };
  begin("Guide_38");  // three turns of the wheel
  EXPECT_TRUE(talk.IsGuideSeen());
  ReachGoal();
  EXPECT_TRUE(talk.IsOpenUI()) << "he may finish";
  begin("Guide_38");
  EXPECT_FALSE(talk.IsOpenUI());
  EXPECT_TRUE(quests.GuideQuestPlayUseData->DialogueKeyList.empty());

  Screen<QuestListUIManager>().OnOpenUI();
  begin("Guide_49");  // two floors of the tower
  EXPECT_TRUE(talk.IsOpenUI());
  ReachGoal();
  EXPECT_FALSE(talk.IsOpenUI()) << "he hadn't begun";

  Screen<QuestListUIManager>().OnCloseUI();
  stage = 60;
  QuestTracker::Set(Skill_Up_Count, 500, QuestAddType::Add);
  begin("Guide_31");  // sixteen skill levels, but he speaks of the journal
  EXPECT_TRUE(talk.IsGuideSeen());
  GetData::PlayerContentData()->StoryClearEpisodeKeyList->push_back("Story_01");
  begin("Guide_31");
  EXPECT_FALSE(talk.IsOpenUI());

  begin("Guide_26");  // sixty monsters, but he speaks of helpers
  ReachGoal();
  EXPECT_TRUE(talk.IsOpenUI());
  begin("Guide_26");
  EXPECT_TRUE(talk.IsGuideSeen());
}

TEST_F(Guide, TheFirstHelpersSayGoodbyeOnce) {
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // nobody interrupts
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  const std::vector<std::string>& lines = quests.GuideQuestPlayUseData->DialogueKeyList;
  for (const auto& [key, goal] : GuideQuestSTO::GetInstance().Dic)
    if (goal.Index_No < 9) quests.GuideQuestClearList->push_back(key);
  for (const bool isHeard : {false, true}) {
    talk.OnCloseUI();
    std::erase(*quests.GuideQuestClearList, "Guide_09");
    *quests.GuideQuestPlayUseData = {};
    bar.OnOpenUI();
    game->Run(1);
    EXPECT_EQ(lines, std::vector<std::string>{"Guide_09_1"});
    if (isHeard) talk.ButtonUIDic["Button_Guide_Next"].Click();
    ReachGoal();
    TapBar();
    EXPECT_EQ(lines.front(), isHeard ? "Guide_10_1" : "Guide_09_1");
    game->Run(1);
    EXPECT_TRUE(talk.IsGuideSeen());
  }
}

TEST_F(Guide, AStepOfATutorialPaysForThePressOnItsButton) {
  constexpr std::string_view kPack = "Pack_Hot_Time_Gift_Reward";
  auto& steps = const_cast<TutorialSTO&>(TutorialSTO::GetInstance()).TutorialInfoDic;
  steps["Step"] = {.Dialog_Key = "Guide_01_1", .Blind_Key = "Goal", .Reward_Package_Key = std::string(kPack)};
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  GuideTutorialUIManager& tutorial = Screen<GuideTutorialUIManager>();
  Button& button = bar.ButtonUIDic["Button_Check"];
  int presses = 0;
  button.OnClick.Add([&presses] { ++presses; });
  tutorial.OnSetScreenArea(button.Object(), "Goal");
  const int64_t before = ItemGetInventorySystem::GetItemAmount("Item_Diamond");
  const auto play = [&] {
    tutorial.OnStartTutorial("Step");
    game->Run(.5);
    EXPECT_FALSE(tutorial.IsOpenUI()) << "the talk comes first";
    Screen<DialogueUIManager>().ButtonUIDic["Button_Guide_Next"].Click();
    game->Run(.1);
    EXPECT_TRUE(tutorial.IsOpenUI());
  };
  play();
  UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"), before);
  play();
  for (int i = 0; i < 2; ++i) tutorial.ButtonUIDic["Button_Quest_Click"].Click();
  EXPECT_EQ(ItemGetInventorySystem::GetItemAmount("Item_Diamond"),
            before + ItemPackSystem::GetFirstItemAmount(kPack));
  EXPECT_FALSE(tutorial.IsOpenUI());
  steps.clear();
}

TEST_F(Guide, SpeakersKnowThePlayersName) {
  GetData::UserInfo()->DisplayNickname = "{Name}";
  EXPECT_EQ(SpecialTextConvertUISystem::GetSpecialStringReplace("{Name}! {Name}?"), "{Name}! {Name}?");
  GetData::UserInfo()->DisplayNickname = "Rowan";
  EXPECT_EQ(SpecialTextConvertUISystem::GetSpecialStringReplace("{Name}! {Name}?"), "Rowan! Rowan?");
}

}  // namespace
}  // namespace Tessera
