// Tests class cards, which the player rolls on the hero screen, and the conditions for the next class.
#include <map>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_start.h"
#include "core/data/setting_sto.h"
#include "core/screens/message_popups.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_screen.h"
#include "growth/classes/class_cards.h"
#include "growth/classes/class_grades.h"
#include "growth/classes/class_tab.h"
#include "items/item_adding.h"
#include "items/item_holdings.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

constexpr std::string_view kDice = "Item_Stat_Dice";
constexpr std::string_view kRoll = "Button_Class_Ability_Set";

class ClassCards : public GameTest {
 protected:
  ClassCards() {
    EXPECT_TRUE(isPlaying);
    game->Run(1);
    Reach(3);
  }
  void Reach(int grade) {
    title.ClassGradeLevel = grade;
    screen.OnOpenUI();
    screen.TabSys.OnTabChange(AbilityInventoryUIManager::TabContentEnum::Tab_Content_Class_Challenge);
  }
  void Hold(int64_t dice) {
    ItemToInventorySystem::OnAddItemToInventory(kDice, 0);
    ItemGetInventorySystem::GetItemInventoryData(kDice)->Amount = dice;
  }
  static int64_t Held() { return ItemGetInventorySystem::GetItemAmount(kDice); }
  void Press(std::string_view button) {
    page.ButtonUIDic[button].Click();
    game->Run(.1);
  }
  void ToggleLock(int grade) {
    page.ClassChallengeSlotUIEntityDic[grade]->ButtonUIDic["Button_Upgrade_Lock"].Click();
  }
  static ClassCardRowData& Card(int grade) {
    return *AbilityClassGradeDataInfoSystem::GetClassCardPresetData(grade);
  }
  static double Damage() { return StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage; }

  const bool isPlaying = game->StartToPlay();  // comes first: the members below need screens and a player
  AbilityInventoryUIManager& screen = Screen<AbilityInventoryUIManager>();
  AbilityClassTabUIEntity& page = *screen.Object().GetInChildren<AbilityClassTabUIEntity>();
  PlayerTitleData& title = *GetData::PlayerTitleData();
  const int64_t price = SettingSTO::GetInstance().ClassCardSetNeedItemAmount;
};

TEST_F(ClassCards, ALockedCardIsKeptAndRaisesThePriceOfARoll) {
  Hold(price);
  Press(kRoll);
  EXPECT_EQ(Held(), 0);
  EXPECT_FALSE(page.ClassChallengeSlotUIEntityDic[1]->GetObjectUIDic["Get_Not_Setting"].IsActive());
  const ClassCardRowData kept = Card(2);
  ToggleLock(2);
  EXPECT_TRUE(page.ClassChallengeSlotUIEntityDic[2]->GetObjectUIDic["Get_Card_Upgrade_Lock"].IsActive());
  EXPECT_EQ(page.TextUIDic["Set_Class_Card_Reset_Button_Item_Amount"].Get(), std::to_string(2 * price));
  // Locking the card of a class that the player hasn't reached doesn't raise the price.
  AbilityClassGradeCardSettingSystem::OnCardLock(4);
  Hold(2 * price - 1);
  Press(kRoll);
  EXPECT_EQ(Held(), 2 * price - 1) << "too few dice";
  for (int& set : {std::ref(Card(1).SetCount), std::ref(Card(3).SetCount)}) EXPECT_EQ(set, 1);

  for (int roll = 2; roll < 40; ++roll) {
    Card(1).CardStatKey = Card(3).CardStatKey = "Card_Gold_D";  // good cards would need a confirmation
    Hold(2 * price);
    Press(kRoll);
    ASSERT_EQ(Held(), 0);
    EXPECT_EQ(Card(2).CardStatKey, kept.CardStatKey);
    EXPECT_EQ(Card(2).StatValue, kept.StatValue);
    EXPECT_EQ(Card(2).SetCount, 1);
    for (const int grade : {1, 3}) {
      const ClassCardStatInfo& info =
          *AbilityClassGradeDataInfoSystem::GetClassCardStatInfo(Card(grade).CardStatKey);
      EXPECT_GE(Card(grade).StatValue, info.Stat_Min - 1e-4);
      EXPECT_LE(Card(grade).StatValue, info.Stat_Max);
      EXPECT_EQ(Card(grade).SetCount, roll);
    }
  }

  ToggleLock(1);
  ToggleLock(3);
  Hold(100 * price);
  Press(kRoll);
  Reach(0);
  Press(kRoll);
  EXPECT_EQ(Held(), 100 * price) << "without open cards, a roll costs nothing";
}

TEST_F(ClassCards, AreDrawnWithTheShownChances) {
  constexpr int kRolls = 3000;
  std::map<std::string, int> drawn;  // by the card's picture
  for (int roll = 0; roll < kRolls; ++roll) {
    AbilityClassGradeCardStatRandomSystem::OnCardAbilityRandomSettingProcess();
    for (const int grade : {1, 2, 3})
      ++drawn[AbilityClassGradeDataInfoSystem::GetClassCardSetIcon(Card(grade).CardStatKey)];
  }
  for (const PopupItem& card : AbilityClassGradeDataInfoSystem::GetChances())
    EXPECT_NEAR(100. * drawn[card.icon] / (3 * kRolls), std::stod(card.amount), 1.5) << card.icon;
}

TEST_F(ClassCards, ReplacingAValuableCardNeedsAConfirmation) {
  using SetCard = void (*)(int, int, std::string_view, double);
  const SetCard set = AbilityClassGradeCardStatRandomSystem::SetStatToCard;
  for (const char* key : {"Card_Attack_S", "Card_Exp_SS"}) {
    for (const bool isRefused : {true, false}) {
      set(1, 1, key, 3.456789);
      EXPECT_EQ(Card(1).StatValue, 3.4567);
      for (const int grade : {2, 3}) set(1, grade, "Card_Attack_A", 2);
      const int rolled = Card(1).SetCount;
      questions = 0;
      refusals = isRefused;
      Hold(price);
      Press(kRoll);
      EXPECT_EQ(questions, 1);
      EXPECT_EQ(Held(), isRefused ? price : 0);
      EXPECT_EQ(Card(1).SetCount, rolled + !isRefused);
    }
  }
}

TEST_F(ClassCards, OnlyTheChosenPresetAddsItsStats) {
  const double withoutCards = Damage();
  for (const int grade : {1, 2, 3})
    AbilityClassGradeCardStatRandomSystem::SetStatToCard(1, grade, "Card_Attack_A", 2);
  Press("Button_Class_Preset_3");
  EXPECT_EQ(Damage(), withoutCards);
  EXPECT_FALSE(page.ButtonUIDic["Button_Class_Preset_3"].IsInteractable());
  EXPECT_FALSE(Card(1).IsUse);
  Press("Button_Class_Preset_1");
  EXPECT_GT(Damage(), 3 * withoutCards);
}

TEST_F(ClassCards, ARollReplacesTheStatsOfTheOpenCardsAtOnce) {
  for (const int grade : {1, 2, 3})
    AbilityClassGradeCardStatRandomSystem::SetStatToCard(1, grade, "Card_Attack_A", 1000);
  Press("Button_Class_Preset_1");
  const double before = Damage();
  ToggleLock(1);
  Hold(2 * price);
  Press(kRoll);
  EXPECT_NEAR(Damage() / before, 1. / 3, .01) << "only the locked card still adds its 1000";
}

TEST_F(ClassCards, EachPresetKeepsAndShowsItsOwnCards) {
  AbilityInventoryClassChallengeSlotUIEntity& shown = *page.ClassChallengeSlotUIEntityDic[1];
  for (int preset = 1; preset <= 5; ++preset) {
    Press("Button_Class_Preset_" + std::to_string(preset));
    EXPECT_TRUE(shown.GetObjectUIDic["Get_Not_Setting"].IsActive()) << preset;
    AbilityClassGradeCardStatRandomSystem::SetStatToCard(preset, 1, "Card_Attack_SS", preset);
  }
  for (int preset = 1; preset <= 5; ++preset) {
    Press("Button_Class_Preset_" + std::to_string(preset));
    const Text& stat = shown.TextUIDic["Set_Card_Stat_Explain"];
    EXPECT_TRUE(stat.Get().ends_with(" " + std::to_string(100 * preset) + "%")) << stat.Get();
    EXPECT_FALSE(stat.GetColour() == Colour()) << "the highest grade has a colour of its own";
  }
}

TEST_F(ClassCards, ManyRollsTriggerASaveOnTheServer) {
  auto& server = SaveLoadManager::GetInstance().ServerPlayerDataSaveSys;
  const auto isSaving = [&](int64_t dice) {
    game->RunUntil([&] { return server.IsComplete; }, 10);
    AbilityClassGradeCardResetForceSaveSystem::OnCheckAndSave(dice);
    return !server.IsComplete;
  };
  server.Save("FirstSave");
  for (const bool isDue : {false, false, false, true, false}) EXPECT_EQ(isSaving(1000), isDue);
}

TEST_F(ClassCards, EachClassOpensAtItsStage) {
  const auto& classes = AbilitySTO::GetInstance().ClassGradeDic;
  const int top = int(classes.size());
  const struct {
    int grade, stage;
    bool isOpen;
  } cases[] = {{0, classes.Find(1)->Condition_Stage_Level - 1, false},
               {0, classes.Find(1)->Condition_Stage_Level, true},
               {1, classes.Find(1)->Condition_Stage_Level, false},
               {top - 1, classes.Find(top)->Condition_Stage_Level, true},
               {top, 1'000'000, false}};
  for (const auto& [grade, stage, isOpen] : cases) {
    title.ClassGradeLevel = grade;
    GetData::PlayerMainStageData()->StageLevel = stage;
    int needed = 0;
    EXPECT_EQ(!AbilityClassGradeCheckSystem::IsFullClear() &&
                  AbilityClassGradeCheckSystem::IsCorrectConditionStageLevel(needed),
              isOpen)
        << grade << " at stage " << stage;
  }
}

TEST_F(ClassCards, ThePageShowsTheNextClassAndAtTheTopTheCurrentOne) {
  const auto& classes = AbilitySTO::GetInstance().ClassGradeDic;
  const int top = int(classes.size());
  for (const auto& [grade, shown] : {std::pair{0, 1}, {top - 1, top}, {top, top}}) {
    Reach(grade);
    EXPECT_EQ(page.TextUIDic["Set_Next_Class"].Get(), GetWord::Key(classes.Find(shown)->Name_Language_Key));
    EXPECT_EQ(page.ButtonUIDic["Button_Class_Go_Challenge"].IsActive(), grade < top) << grade;
    EXPECT_EQ(page.ClassChallengeSlotUIEntityDic[shown]->GetObjectUIDic["Get_Lock"].IsActive(), grade < top);
  }
}

TEST_F(ClassCards, NoChallengeReplacesAContestForDamage) {
  GetData::PlayerMainStageData()->StageLevel = 1'000'000;
  for (const StageEnum stage : {StageEnum::WorldBoss, StageEnum::GeneralBoss, StageEnum::MainWorld}) {
    StageStartSystem::OnStart(stage);
    Reach(0);
    Press("Button_Class_Go_Challenge");
    EXPECT_EQ(Screen<ChoicePopupUIManager>().IsOpenUI(), stage == StageEnum::MainWorld);
  }
  Screen<ChoicePopupUIManager>().ButtonUIDic["Accept_Button"].Tap();
  EXPECT_EQ(StageTypeSystem::OnGet(), StageEnum::ClassChallenge);
}

}  // namespace
}  // namespace Tessera
