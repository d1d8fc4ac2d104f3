// Tests the guide for new players: its goals, talks and tutorials. Also tests when features are unlocked.
#include <algorithm>
#include <map>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/quick_idle_reward.h"
#include "battle/stage/stage_levels.h"
#include "battle/stage/stage_start.h"
#include "contents/dungeon/dungeon_screen.h"
#include "contents/general_boss/general_boss_screen.h"
#include "contents/tower/tower_screen.h"
#include "contents/town/npc_table.h"
#include "contents/town/townspeople.h"
#include "core/managers/data_manager.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/screens/ui_tools.h"
#include "core/text/get_word.h"
#include "core/text/language_system.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "events/hot_time.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "mainscreen/fight/battle_feedback.h"
#include "mainscreen/fight/boss_life.h"
#include "mainscreen/fight/stage_info.h"
#include "mainscreen/global_menu.h"
#include "mainscreen/main_icons.h"
#include "quests/guide/dialogue.h"
#include "quests/guide/guide_bar.h"
#include "quests/guide/guide_quests.h"
#include "quests/guide/guide_repeats.h"
#include "quests/guide/tutorial_highlight.h"
#include "quests/open_notice.h"
#include "quests/padlocks.h"
#include "quests/quest_records.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "shop/ad_rewards.h"
#include "skills/active_skill_bar.h"
#include "skills/skill_equip_screen.h"
#include "skills/skill_presets.h"
#include "social/mail/mail_list.h"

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
  // Adds to the current goal's count exactly what is still missing.
  void ReachGoal() {
    const GuideGoal goal = GuideGoal::Current();
    QuestTracker::Set(goal.target, goal.goal - goal.count, QuestAddType::Add);
    EXPECT_TRUE(GuideGoal::Current().isReached) << goal.nameKey;
  }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need a player
  GuideQuestUIManager& bar = Screen<GuideQuestUIManager>();
  QuestData& quests = *GetData::PlayerQuestData();
  int& stage = GetData::PlayerMainStageData()->StageLevel;
};

// --- Goals

TEST_F(Guide, LeadsThroughAllGoalsAndThenThroughRepeatingOnes) {
  const size_t goals = GuideQuestSTO::GetInstance().Dic.size();
  int lastIndex = 0;
  for (size_t i = 0; i < goals; ++i) {
    const std::string key = GuideQuestDataSystem::GetCurrentGuideQuestKey();
    const int index = GuideQuestInfoSystem::GetGuideQuestInfo(key)->Index_No;
    EXPECT_GT(index, lastIndex);
    lastIndex = index;
    if (!GuideGoal::Current().isReached) {
      TapBar();  // leads to the goal and pays nothing
      EXPECT_EQ(GuideQuestDataSystem::GetCurrentGuideQuestKey(), key);
      Screen<GlobalMenuUIManager>().OnMenuAllClose();
      ReachGoal();
    }
    TapBar();
  }
  EXPECT_EQ(quests.GuideQuestClearList->size(), goals);
  EXPECT_TRUE(DataManager::GetInstance().IsGuideQuestEndAndRepeatStart);

  const std::string& current = quests.GuideQuestRepeatPlayUseData->PlayQuestKey;
  std::map<std::string, double> asked;
  for (const char* key : {"Guide_Repeat_1", "Guide_Repeat_2", "Guide_Repeat_3", "Guide_Repeat_4",
                          "Guide_Repeat_5", "Guide_Repeat_6", "Guide_Repeat_1", "Guide_Repeat_2"}) {
    EXPECT_EQ(current, key);
    EXPECT_EQ(GuideGoal::Current().count, 0) << "each round counts from 0";
    EXPECT_GT(GuideGoal::Current().goal, std::exchange(asked[key], GuideGoal::Current().goal))
        << "each round asks for more";
    ReachGoal();
    const std::string reward = ItemPackSystem::GetFirstPackItem(GuideGoal::Current().rewardPackKey).ItemKey;
    const int64_t before = ItemGetInventorySystem::GetItemAmount(reward);
    TapBar();
    EXPECT_GT(ItemGetInventorySystem::GetItemAmount(reward), before) << key;
  }
}

TEST_F(Guide, TheBarShowsTheProgressAndGlowsWhenTheGoalIsReached) {
  const SceneObject& glow = bar.ImageUIic["Set_Active"].Object();
  const auto shows = [&](std::string_view progress) {
    return bar.TextUIDic["Set_Quest_Intro"].Get().find(progress) != std::string::npos;
  };
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_03"};  // asks the player to train the attack
  const std::string goal = "/" + std::to_string(int(GuideGoal::Current().goal));
  QuestTracker::Set(Gold_Up_Atk_Count, 30, QuestAddType::Add);
  EXPECT_TRUE(shows("30" + goal));
  EXPECT_FALSE(glow.IsActive());
  ReachGoal();
  EXPECT_TRUE(glow.IsActive());
  TapBar();
  EXPECT_FALSE(shows(goal)) << "the bar shows the next goal";
  EXPECT_FALSE(glow.IsActive());
}

TEST_F(Guide, AGoalThatAsksForAPressIsAlsoReachedAfterARestart) {
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_01", .IsTutorial = true};
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Restart();
  ASSERT_TRUE(game->StartToPlay());
  game->Run(.5);
  Screen<StageInfoUIManager>().ButtonUIDic["Break_Through_Button"].Click();
  EXPECT_TRUE(GuideGoal::Current().isReached);
}

TEST_F(Guide, ContinuesAfterAnUpdateHasRemovedThePlayersGoal) {
  quests.GuideQuestPlayUseData->QuestKey = "Guide_Of_Old";
  bar.OnOpenUI();
  EXPECT_FALSE(GuideGoal::Current().nameKey.empty());
  for (const auto& [key, goal] : GuideQuestSTO::GetInstance().Dic) quests.GuideQuestClearList->push_back(key);
  quests.GuideQuestRepeatPlayUseData->PlayQuestKey = "Guide_Repeat_Of_Old";
  bar.OnOpenUI();
  EXPECT_FALSE(GuideGoal::Current().nameKey.empty());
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

TEST_F(Guide, CountsFromTheStartOfAGoalOrFromTheFirstDay) {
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

// With the advertisement pass no advertisement is shown, but the player must still reach a goal that asks for
// one.
TEST_F(Guide, AGoalToWatchAnAdvertisementIsAlsoReachedWithThePass) {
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
      AdManager::OnShowAd([] {});  // the first tap only loads an advertisement
      game->Run(5);
      AdManager::OnShowAd([] {});
      game->Run(5);
    }
    EXPECT_TRUE(GuideGoal::Current().isReached) << hasPass;
    EXPECT_TRUE(bar.ImageUIic["Set_Active"].Object().IsActiveSelf());
  }
  goal = asItWas;
}

TEST_F(Guide, TheGoalToEquipASkillNeedsAnEquippedSkill) {
  stage = 400;
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_06"};
  for (const bool hasSkill : {false, true}) {
    if (hasSkill) SkillActiveSlotSystem::OnEquipToSlot("Item_Skill_Active_02", 1);
    Screen<SkillEquipUIManager>().OnOpenUI(2);  // the skill is in another preset than the one shown
    Screen<SkillEquipUIManager>().OnCloseUI();
    EXPECT_EQ(GuideGoal::Current().isReached, hasSkill);
  }
}

TEST_F(Guide, MailAndTasksAlsoCountAsSeenIfATownspersonShowsThem) {
  for (const auto& [goal, service] : {std::pair{"Guide_19", NpcCommandEnum::Menu_Post},
                                      std::pair{"Guide_14", NpcCommandEnum::Menu_Quest}}) {
    *quests.GuideQuestPlayUseData = {.QuestKey = goal};
    EXPECT_FALSE(GuideGoal::Current().isReached);
    NpcCommandSystem::OnStartCommand({.Command_Type = service});
    EXPECT_TRUE(GuideGoal::Current().isReached) << goal;
  }
}

TEST_F(Guide, ATapLeadsToTheScreenOrButtonOfTheGoal) {
  stage = 400;
  auto& goal = *const_cast<GuideQuestSTO&>(GuideQuestSTO::GetInstance()).Dic.Find("Guide_30");
  const GuideQuestInfo asItWas = goal;
  *quests.GuideQuestPlayUseData = {.QuestKey = "Guide_30"};
  goal.Conditon_Count = 1e9;
  const struct {
    QuestConditionTargetEnum target;
    std::string_view menu, tab;
  } cases[] = {{Gold_Up_Box_Count, "AbilityInventoryUI", "Tab_Content_Gold"},
               {Current_Level, "AbilityInventoryUI", "Tab_Content_Stat_Point"},
               {Artifact_Up_Count, "AbilityInventoryUI", "Tab_Content_Artifact"},
               {Class_Up_Count, "AbilityInventoryUI", "Tab_Content_Class_Challenge"},
               {Equip_Skill_Count, "SkillInventoryUI", ""},
               {Merge_Equip_Count, "EquipmentInventoryUI", ""},
               {Gacha_Artifact_Count, "GachaInventoryUI", ""},
               {Collection_Up_Count, "CollectionUI", ""},
               {Stage_Clear_Index_No, "", ""},
               {Enemy_Kill_Count, "", ""},
               {Gold_King_Play_Count, "", ""}};
  for (const auto& [target, menu, tab] : cases) {
    goal.Condition_Target_Type = target;
    bar.OnRefreshUI();
    EXPECT_EQ(bar.GetObjectUIDic["Get_Way"].IsActiveSelf(), !menu.empty()) << EnumName(target);
    TapBar();
    EXPECT_EQ(Screen<GlobalMenuUIManager>().activeMenuEnum, menu) << EnumName(target);
    if (!tab.empty()) {
      EXPECT_TRUE(Screen<AbilityInventoryUIManager>().TabContentUIDic[tab].IsActiveSelf()) << tab;
    }
    Screen<GlobalMenuUIManager>().OnMenuAllClose();
  }

  const std::pair<QuestConditionTargetEnum, UIBase*> screens[] = {
      {Content_Dungeon_Count, &Screen<ContentDungeonUIManager>()},
      {Content_Tower_Count, &Screen<ContentTowerUIManager>()},
      {Content_General_Count, &Screen<GeneralBossUIManager>()}};
  for (const auto& [target, screen] : screens) {
    goal.Condition_Target_Type = target;
    TapBar();
    EXPECT_TRUE(screen->IsOpenUI()) << EnumName(target);
    UIManager::GetInstance().AndroidBackButtonCloseSys.OnUseStack();
  }

  goal.Condition_Target_Type = Touch_Ranking_Count;
  const Button& menu = Screen<MainIconUIManager>().ButtonUIDic["Menu_Button"];
  const auto pointers = [&menu] {
    return std::ranges::count_if(UIManager::GetInstance().Object().Children(),
                                 [&](const SceneObject* screen) {
                                   const auto* pointer = screen->Get<GuidePointerComponent>();
                                   return pointer && pointer->PointsAt(menu.Object());
                                 });
  };
  TapBar();
  TapBar();
  game->Run(2.8);
  EXPECT_EQ(pointers(), 2);
  game->Run(.4);
  EXPECT_EQ(pointers(), 0);
  goal = asItWas;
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

TEST_F(Guide, LockedFeaturesNameTheStageThatUnlocksThem) {
  AbilityInventoryUIManager& hero = Screen<AbilityInventoryUIManager>();
  hero.OnOpenUI();
  Button& tab = hero.ButtonUIDic["Tab_Button_Partner"];
  PadlockUIEntity& lock = *tab.Object().GetInChildren<PadlockUIEntity>();
  const SceneObject& partners = hero.TabContentUIDic["Tab_Content_Partner"];
  const int opensAt = OpenCheckSystem::GetStageOpenConditionLevel("Partner");
  const std::string stageName = StageMainStageLevelSystem::GetStageName(opensAt);
  stage = opensAt - 1;
  Padlocks::Refresh();
  EXPECT_TRUE(lock.Object().IsActive());
  EXPECT_EQ(lock.TextUIDic["Set_Stage"].Get(), stageName);
  tab.Tap();
  EXPECT_FALSE(partners.IsActive());
  EXPECT_NE(Screen<FlowNoticeUIManager>().TextUIDic["Set_Notice"].Get().find(stageName), std::string::npos);
  stage = opensAt;
  Padlocks::Refresh();
  EXPECT_FALSE(lock.Object().IsActive());
  tab.Tap();
  EXPECT_TRUE(partners.IsActive());
}

TEST_F(Guide, UnlockedFeaturesAppearBesideTheFightAtOnce) {
  const struct {
    std::string_view key;
    const SceneObject& object;
    bool isPadlock;  // disappears, while the others appear
  } features[] = {{"Menu_Helper", Screen<MainIconUIManager>().ButtonUIDic["Helper_Button"].Object(), false},
                  {"Quick_Idle_Reward", Screen<QuickIdleRewardUIManager>().Object(), false},
                  {"Skill_Slot_Open_01",
                   Screen<ActiveSkillUIManager>().SlotEntityList[1]->GetObjectUIDic["Get_Lock_Panel"], true}};
  for (const auto& [key, object, isPadlock] : features) {
    EXPECT_EQ(object.IsActiveSelf(), isPadlock) << key;
    stage = OpenCheckSystem::GetStageOpenConditionLevel(key);
    OpenMainStageLevelCheckSystem::OnCheckStart();
    EXPECT_EQ(object.IsActiveSelf(), !isPadlock) << key;
  }
}

TEST_F(Guide, TheBannerShowsEachUnlockedFeatureForThreeSeconds) {
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // ends the fight, so that no victory replaces the banner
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

TEST_F(Guide, AStoryReportsItsEndOnce) {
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

  play({});
  EXPECT_EQ(ends, 1);
}

TEST_F(Guide, AStoryNamesItsSpeakerAndTypesEachLineToTheEnd) {
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  talk.OnOpenStoryUI({"Guide_01_1"}, [] {});
  EXPECT_EQ(talk.TextUIDic["Set_Avatar_Name"].Get(), GetWord::Key("Lang_Speaker_Guide"));
  constexpr int kAll = -1;
  game->Run(.1);
  EXPECT_NE(talk.TextUIDic["Set_Talk"].VisibleCharacters(), kAll);
  game->Run(3);
  EXPECT_EQ(talk.TextUIDic["Set_Talk"].VisibleCharacters(), kAll);
}

TEST_F(Guide, ATalkWaitsForTapsAndRestartsUntilItIsFinished) {
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();
  StageStartSystem::OnStart(StageEnum::None);  // no fight interrupts the talk
  DialogueUIManager& talk = Screen<DialogueUIManager>();
  const SceneObject& window = talk.WindowUIDic["Window_Guide"];
  const Text& line = talk.TextUIDic["Set_Guide_Talk"];
  const auto isSeen = [&window] { return window.IsActive() && !window.IsVeiled(); };
  const auto tap = [&talk] { talk.ButtonUIDic["Button_Guide_Next"].Click(); };
  std::vector<std::string>& lines = quests.GuideQuestPlayUseData->DialogueKeyList;
  lines = {"Guide_01_1", "Guide_01_2"};
  bar.OnOpenUI();
  game->Run(60);
  EXPECT_TRUE(isSeen());
  const std::string first = line.Get();
  tap();
  const std::string second = line.Get();
  EXPECT_NE(second, first);
  EXPECT_EQ(second, LanguageSystem::GetDialogueInfo("Guide_01_2").English);

  Screen<BossLifeUIManager>().OnOpenUI("Judge Jackgrin");
  game->Run(.2);
  EXPECT_TRUE(isSeen());
  EXPECT_EQ(window.Position().y, 0) << "the talk stays in its place";
  Screen<BossLifeUIManager>().OnCloseUI();
  game->Run(1);
  EXPECT_TRUE(isSeen());
  EXPECT_EQ(line.Get(), second);
  Screen<PlayerDieUIManager>().OnFadeInOutUITween(0, .5, 0);
  game->Run(.2);
  EXPECT_TRUE(isSeen()) << "the message after a defeat is below the talk";

  HotTimeUIManager& hotTime = Screen<HotTimeUIManager>();
  const SceneObject& gift = hotTime.ButtonUIDic["Button_Gift"].Object();
  hotTime.SetActive(true);
  bar.OnOpenUI();  // as after a fight in a dungeon, the tower and so on
  game->Run(.2);
  EXPECT_TRUE(gift.IsVeiled()) << "it flashes up before the talk covers a part of it";
  EXPECT_TRUE(game->RunUntil(isSeen, 5));
  EXPECT_NE(line.Get(), second) << "the old line is visible for one frame";
  game->Run(1);
  EXPECT_EQ(line.Get(), first);
  tap();
  EXPECT_EQ(lines.size(), 2u);
  tap();
  EXPECT_TRUE(lines.empty());
  bar.OnOpenUI();
  EXPECT_FALSE(talk.IsOpenUI());
  game->Run(.2);
  EXPECT_FALSE(gift.IsVeiled());

  lines = {"Guide_01_1"};
  bar.OnOpenUI();
  ReachGoal();
  TapBar();
  EXPECT_EQ(talk.IsOpenUI(), !lines.empty()) << "only a talk about the next goal may be open";
}

TEST_F(Guide, ATutorialStepPaysWhenItsButtonIsPressed) {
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

TEST_F(Guide, TalksContainThePlayersNickname) {
  GetData::UserInfo()->DisplayNickname = "{Name}";
  EXPECT_EQ(SpecialTextConvertUISystem::GetSpecialStringReplace("{Name}! {Name}?"), "{Name}! {Name}?");
  GetData::UserInfo()->DisplayNickname = "Rowan";
  EXPECT_EQ(SpecialTextConvertUISystem::GetSpecialStringReplace("{Name}! {Name}?"), "Rowan! Rowan?");
}

}  // namespace
}  // namespace Tessera
