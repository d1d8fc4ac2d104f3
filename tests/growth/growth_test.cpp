// Tests the hero screen: training, stat points and the hero's level.
#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/stage/progress_records.h"
#include "core/data/setting_sto.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_data.h"
#include "growth/abilities/ability_screen.h"
#include "growth/abilities/ability_slot.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_tab.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "mainscreen/global_menu.h"
#include "quests/look_at_dots.h"
#include "stats/formulas/growth_formulas.h"
#include "stats/player_battle_data.h"
#include "stats/stat_manager.h"
#include "stats/stat_sources.h"

namespace Tessera {
namespace {

constexpr std::string_view kAttack = "Ability_Gold_AttackStat";
constexpr std::string_view kPointAttack = "Ability_Stat_Point_AttackStat",
                           kPointGold = "Ability_Stat_Point_GetGoldPerStat";

class HeroScreen : public GameTest {
 protected:
  HeroScreen() {
    EXPECT_TRUE(isPlaying);
    game->Run(1);
    screen.OnOpenUI();
  }
  void Hold(std::string_view itemKey, int64_t amount) {
    ItemToInventorySystem::OnAddItemToInventory(itemKey, 0);
    ItemGetInventorySystem::GetItemInventoryData(itemKey)->Amount = amount;
  }
  int64_t Held(std::string_view itemKey) { return ItemGetInventorySystem::GetItemAmount(itemKey); }
  int& LevelOf(std::string_view key) {
    return AbilityInventoryDataSystem::GetAbilityInventoryData(key)->Level;
  }
  // Holds the button for a second and returns how many presses it counted.
  int HoldDown(Button& button) {
    int presses = 0;
    const Action count([&presses] { ++presses; });
    button.OnClick.Add(count);
    button.OnPointerDown.Raise();
    for (int frame = 0; frame < 60; ++frame) game->RunFrame(1. / 60);
    button.OnPointerUp.Raise();
    button.OnClick.Remove(count);
    return presses;
  }

  static bool IsLit(Button& button) {
    const auto& children = button.Object().Children();
    return !children.empty() && children.back()->IsActiveSelf();
  }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need screens and a player
  AbilityInventoryUIManager& screen = Screen<AbilityInventoryUIManager>();
  PlayerTitleData& title = *GetData::PlayerTitleData();
};

TEST_F(HeroScreen, EachTabOpensItsPage) {
  GetData::PlayerMainStageData()->StageLevel = 1000;  // the partners are unlocked
  const std::pair<std::string_view, std::string_view> tabs[] = {
      {"Tab_Stat_Point_Button", "Tab_Content_Stat_Point"},
      {"Tab_Class_Challenge_Button", "Tab_Content_Class_Challenge"},
      {"Tab_Button_Artifact", "Tab_Content_Artifact"},
      {"Tab_Button_Partner", "Tab_Content_Partner"},
      {"Tab_Gold_Button", "Tab_Content_Gold"}};
  for (const auto& [tab, page] : tabs) {
    screen.ButtonUIDic[tab].Tap();
    for (const auto& [other, content] : tabs)
      EXPECT_EQ(screen.TabContentUIDic[content].IsActive(), other == tab) << content << " after " << tab;
  }
}

TEST_F(HeroScreen, APressBuysAllSelectedLevelsUpToTheMaximumOrNone) {
  const int max = AbilitySTOSystem::GetAbilityInfo(kAttack)->Upgrade_Max_Level;
  const struct {
    int level, count, bought;
    bool isPaid;
  } cases[] = {
      {0, 1, 1, true}, {5, 10, 10, true}, {0, 100, 0, false}, {max - 3, 10, 3, true}, {max, 1, 0, true}};
  for (const auto& [level, count, bought, isPaid] : cases) {
    LevelOf(kAttack) = level;
    screen.ButtonUIDic["Button_Gold_Up_Per_" + std::to_string(count)].Click();
    const int64_t price = Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(
        kAttack, isPaid ? bought : count);
    const int64_t gold = isPaid ? price + 7 : price - 1;
    Hold("Item_Gold", gold);
    if (bought == count) {  // otherwise the row shows the price of more levels than are left
      EXPECT_EQ(screen.GoldSlotEntityDic[kAttack]->TextUIDic["Set_Lang_Upgrade_Cost"].Get(),
                GetWord::ShortNumber(double(price)));
    }
    screen.GoldSlotEntityDic[kAttack]->UpgradeButton().Click();
    EXPECT_EQ(LevelOf(kAttack), level + bought) << level << " by " << count;
    EXPECT_EQ(Held("Item_Gold"), isPaid ? 7 : gold);
    EXPECT_EQ(screen.GoldSlotEntityDic[kAttack]->UpgradeButton().IsInteractable(), level + bought < max);
  }

  LevelOf(kPointAttack) = AbilitySTOSystem::GetAbilityInfo(kPointAttack)->Upgrade_Max_Level - 3;
  Hold("Item_Stat_Point", 10);
  screen.ButtonUIDic["Button_Gold_Up_Per_10"].Click();
  screen.StatPointSlotEntityDic[kPointAttack]->UpgradeButton().Click();
  EXPECT_EQ(Held("Item_Stat_Point"), 7) << "the last three levels cost three points";
}

TEST_F(HeroScreen, OnlyThePlayerChangesHowManyLevelsAPressBuys) {
  Hold("Item_Gold", int64_t(1e9));
  Hold("Item_Stat_Point", 27);
  Button& ten = screen.ButtonUIDic["Button_Gold_Up_Per_10"];
  ten.Click();
  screen.OnCloseUI();
  screen.OnOpenUI();
  EXPECT_FALSE(ten.IsInteractable());
  screen.GoldSlotEntityDic[kAttack]->UpgradeButton().Click();
  EXPECT_EQ(LevelOf(kAttack), 10);

  screen.TabSys.OnTabChange(AbilityInventoryUIManager::TabContentEnum::Tab_Content_Stat_Point);
  EXPECT_FALSE(ten.IsInteractable()) << "stat points use the same selection";
  for (int press = 0; press < 3; ++press)
    screen.StatPointSlotEntityDic[kPointAttack]->UpgradeButton().Click();
  EXPECT_EQ(LevelOf(kPointAttack), 20) << "seven points don't pay for ten levels";
  EXPECT_EQ(Held("Item_Stat_Point"), 7);
  EXPECT_EQ(screen.TextUIDic["Set_Stat_Point_Amount"].Get(), "7");
  EXPECT_EQ(screen.UpgradePerCount, 10);
}

TEST_F(HeroScreen, AHeldButtonTrainsUntilTheGoldIsSpent) {
  Hold("Item_Gold", Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(kAttack, 5));
  EXPECT_EQ(HoldDown(screen.GoldSlotEntityDic[kAttack]->UpgradeButton()), 6) << "the last press is refused";
  EXPECT_EQ(LevelOf(kAttack), 5);
}

TEST_F(HeroScreen, ARowAnnouncesTheExactBonusOfAPurchase) {
  Hold("Item_Gold", int64_t(1e15));
  const Text& values = screen.GoldSlotEntityDic[kAttack]->TextUIDic["Set_Lang_Description"];
  for (const int levels : {100, 10}) {
    screen.ButtonUIDic["Button_Gold_Up_Per_" + std::to_string(levels)].Click();
    const std::string before = values.Get();  // "0 → <color=...>10,000</color>"
    const size_t after = before.find('>') + 1;
    const std::string promised = before.substr(after, before.rfind('<') - after);
    screen.GoldSlotEntityDic[kAttack]->UpgradeButton().Click();
    EXPECT_TRUE(values.Get().starts_with(promised + " ")) << before << ", then " << values.Get();
  }
}

TEST_F(HeroScreen, TrainingMakesTheHeroStronger) {
  Hold("Item_Gold", 100'000);
  screen.GoldSlotEntityDic[kAttack]->UpgradeButton().Click();
  game->Run(2);  // until the battle power follows
  const std::string power = screen.TextUIDic["Set_Battle_Power"].Get();
  const auto damage = [] { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; };
  const double before = damage();
  screen.GoldSlotEntityDic[kAttack]->UpgradeButton().Click();
  const double afterGold = damage();
  EXPECT_GT(afterGold, before);
  Hold("Item_Stat_Point", 1);
  screen.StatPointSlotEntityDic[kPointAttack]->UpgradeButton().Click();
  EXPECT_GT(damage(), afterGold);
  EXPECT_TRUE(StatManager::GetInstance().WaitBattleDataSys.WaitStackBattleData);
  game->Run(2);
  EXPECT_NE(screen.TextUIDic["Set_Battle_Power"].Get(), power);
}

TEST_F(HeroScreen, AHeldLevelUpButtonStopsWhenTheExperienceIsSpent) {
  title.Level = 1;
  title.NowExp = Calculation::CalculationPlayerLevelSystem::GetNeedExp(1) +
                 Calculation::CalculationPlayerLevelSystem::GetNeedExp(2) +
                 Calculation::CalculationPlayerLevelSystem::GetNeedExp(3) + 5;
  Hold("Item_Stat_Point", 0);
  EXPECT_EQ(HoldDown(screen.ButtonUIDic["Set_Level_Up_Button"]), 3) << "the fourth press is refused";
  EXPECT_EQ(title.Level, 4);
  EXPECT_EQ(screen.TextUIDic["Set_Lang_Ability_Inventory_UI_My_Level"].Get(), "Lv.4");
  EXPECT_EQ(Held("Item_Stat_Point"), 9);
  EXPECT_EQ(screen.TextUIDic["Set_Stat_Point_Amount"].Get(), "9");
}

TEST_F(HeroScreen, TheGaugeShowsTheProgressToTheNextLevel) {
  const int64_t need = Calculation::CalculationPlayerLevelSystem::GetNeedExp(title.Level = 500);
  const std::pair<int64_t, const char*> cases[] = {
      {0, "1.00%"}, {(need + 1) / 2, "50.00%"}, {need, "100.00%"}};
  for (const auto& [gathered, shown] : cases) {
    title.NowExp = gathered;
    screen.LevelAreaSettingUISys.OnStartLevelMonitoring();
    EXPECT_EQ(screen.TextUIDic["Set_Lang_Ability_Inventory_UI_Exp_Per"].Get(), shown);
  }
  screen.ButtonUIDic["Set_Level_Up_Button"].Click();
  EXPECT_EQ(screen.TextUIDic["Set_Lang_Ability_Inventory_UI_Exp_Per"].Get(), "1.00%")
      << "the gauge starts again after a level-up";
}

TEST_F(HeroScreen, AResetGivesBackThreePointsForEachLevel) {
  const SettingSTO& settings = SettingSTO::GetInstance();
  const struct {
    int level;
    int64_t diamonds;
    bool isReset;
  } cases[] = {{settings.StatPointResetOpenLevel - 1, settings.StatPointResetNeedItemAmount, false},
               {settings.StatPointResetOpenLevel, settings.StatPointResetNeedItemAmount - 1, false},
               {settings.StatPointResetOpenLevel, settings.StatPointResetNeedItemAmount, true}};
  for (const auto& [level, diamonds, isReset] : cases) {
    title.Level = level;
    LevelOf(kPointAttack) = LevelOf(kPointGold) = 12;
    LevelOf(kAttack) = 30;
    Hold("Item_Stat_Point", 5);
    Hold("Item_Diamond", diamonds);
    RenewAllStats();
    const auto damage = [] { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; };
    const double before = damage();
    screen.ButtonUIDic["Button_Stat_Point_Reset"].Click();
    game->Run(.2);
    EXPECT_EQ(damage() < before, isReset) << "only a reset takes the bonus away";
    for (const std::string_view key : {kPointAttack, kPointGold})
      EXPECT_EQ(LevelOf(key), isReset ? 0 : 12) << key;
    EXPECT_EQ(Held("Item_Stat_Point"), isReset ? (level - 1) * 3 : 5);
    EXPECT_EQ(Held("Item_Diamond"), isReset ? 0 : diamonds);
    EXPECT_EQ(LevelOf(kAttack), 30) << "levels bought with gold stay";
  }
  Hold("Item_Diamond", settings.StatPointResetNeedItemAmount);
  screen.ButtonUIDic["Button_Stat_Point_Reset"].Click();
  game->Run(.2);
  EXPECT_EQ(Held("Item_Diamond"), settings.StatPointResetNeedItemAmount) << "there is no point to give back";
}

TEST_F(HeroScreen, TheButtonThatSaysCancelChangesNothing) {
  AskPlayer::SetAsker({});  // the questions appear on the screen
  title.Level = SettingSTO::GetInstance().StatPointResetOpenLevel;
  LevelOf(kPointAttack) = 12;
  title.ClassGradeLevel = 1;
  screen.TabSys.OnTabChange(AbilityInventoryUIManager::TabContentEnum::Tab_Content_Class_Challenge);
  AbilityClassGradeCardStatRandomSystem::SetStatToCard(1, 1, "Card_Attack_S", 3);
  for (const std::string_view money : {"Item_Diamond", "Item_Stat_Dice"}) Hold(money, 1'000'000);

  ChoicePopupUIManager& question = Screen<ChoicePopupUIManager>();
  AbilityClassTabUIEntity& cards = *screen.Object().GetInChildren<AbilityClassTabUIEntity>();
  for (Button* asking :
       {&screen.ButtonUIDic["Button_Stat_Point_Reset"], &cards.ButtonUIDic["Button_Class_Ability_Set"]}) {
    asking->Click();
    game->Run(.1);
    ASSERT_TRUE(question.IsOpenUI());
    EXPECT_EQ(question.TextUIDic["Set_Cancel_Button"].Get(), "Cancel");
    question.ButtonUIDic["Cancel_Button"].Tap();
    game->Run(.1);
  }
  EXPECT_EQ(LevelOf(kPointAttack), 12);
  EXPECT_EQ(AbilityClassGradeDataInfoSystem::GetClassCardPresetData(1)->StatValue, 3);
  for (const std::string_view money : {"Item_Diamond", "Item_Stat_Dice"})
    EXPECT_EQ(Held(money), 1'000'000) << money;
}

TEST_F(HeroScreen, EachKindOfCriticalHitUnlocksTheNext) {
  const std::string kinds[] = {"Ability_Gold_CriticalChancePerStat",
                               "Ability_Gold_SuperCriticalChancePerStat",
                               "Ability_Gold_HyperCriticalChancePerStat"};
  for (size_t i = 0; i < 2; ++i) {
    const SceneObject& lock = screen.GoldSlotEntityDic[kinds[i + 1]]->ImageUIic["Set_Lock_Panel"].Object();
    EXPECT_TRUE(lock.IsActiveSelf()) << kinds[i + 1];
    LevelOf(kinds[i]) = AbilitySTO::GetInstance().GoldUpDic.Find(kinds[i + 1])->Open_Condition_Value - 1;
    Hold("Item_Gold", int64_t(1e15));
    screen.GoldSlotEntityDic[kinds[i]]->UpgradeButton().Click();
    EXPECT_FALSE(lock.IsActiveSelf()) << kinds[i + 1];
  }
}

TEST_F(HeroScreen, EnoughExperienceForALevelLightsTheMenusRedDot) {
  AlarmManager::GetInstance().NewIconAreaSys.OnHide(NewIconObjectEnum::GlobalMenu_Ability);
  title.NowExp = 0;
  const int64_t need = Calculation::CalculationPlayerLevelSystem::GetNeedExp(title.Level);
  for (const int64_t gathered : {need - 1, int64_t(1)}) {
    ItemToInventorySystem::OnAddItemToInventory("Item_Exp", gathered);
    EXPECT_EQ(IsDotOn(NewIconObjectEnum::GlobalMenu_Ability), title.NowExp == need) << title.NowExp;
  }
}

TEST_F(HeroScreen, RedDotsShowWhatTheGoldCanBuy) {
  Button& menu = Screen<GlobalMenuUIManager>().ButtonUIDic["AbilityUI_Button"];
  Button& row = screen.GoldSlotEntityDic[kAttack]->UpgradeButton();
  // The high level makes the price so high that the gold earned by the running fight doesn't matter.
  LevelOf(kAttack) = 100'000;
  screen.OnRefreshGoldAbilityInventory();
  const int64_t price = Calculation::CalculationAbilityUpgradeSystem::GetUpgradeNeedItemAmount(kAttack, 1);
  Hold("Item_Gold", price);
  game->Run(.5);
  EXPECT_TRUE(IsLit(row));
  Hold("Item_Gold", price / 2);
  game->Run(.5);
  EXPECT_FALSE(IsLit(row));

  menu.Click();
  EXPECT_FALSE(screen.IsOpenUI());
  EXPECT_FALSE(IsLit(menu));
  game->Run(2.5);
  EXPECT_TRUE(IsLit(menu)) << "the gold is enough for other rows";
}

TEST_F(HeroScreen, RedDotsStayOnUntilTheLastStatPointIsSpent) {
  Hold("Item_Stat_Point", 1);
  const auto& rows = screen.StatPointSlotEntityDic;
  screen.TabSys.OnTabChange(AbilityInventoryUIManager::TabContentEnum::Tab_Content_Stat_Point);
  Button& other = (*rows.Find("Ability_Stat_Point_GetGoldPerStat"))->UpgradeButton();
  EXPECT_TRUE(IsLit(other));
  (*rows.Find(kPointAttack))->UpgradeButton().Click();
  EXPECT_EQ(Held("Item_Stat_Point"), 0);
  EXPECT_FALSE(IsLit(other));
}

// Gold can't buy rows that are locked or complete, so their red dots would stay on forever.
TEST_F(HeroScreen, LockedAndCompleteRowsLightNoRedDots) {
  for (const auto& [key, row] : AbilitySTO::GetInstance().GoldUpDic)
    if (row.Open_Condition_Type == OpenConditionEnum::None) LevelOf(key) = row.Upgrade_Max_Level;
  LevelOf("Ability_Gold_CriticalChancePerStat") = 0;
  screen.OnRefreshGoldAbilityInventory();
  Hold("Item_Gold", 1);
  screen.OnCloseUI();
  game->Run(2.5);
  EXPECT_FALSE(IsLit(Screen<GlobalMenuUIManager>().ButtonUIDic["AbilityUI_Button"]));
}

}  // namespace
}  // namespace Tessera
