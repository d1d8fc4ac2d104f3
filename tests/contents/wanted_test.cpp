#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "contents/content_records.h"
#include "contents/wanted/wanted_rules.h"
#include "contents/wanted/wanted_screen.h"
#include "contents/wanted/wanted_table.h"
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"
#include "items/popups/reward_popup.h"
#include "mainscreen/fight/boss_life.h"

namespace Tessera {
namespace {

class Wanted : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(3);
    GetData::PlayerMainStageData()->StageLevel = 55;
    GetData::PlayerTitleData()->Level = 350;
  }
  static StageContainer& Stage() { return RunData<StageContainer>(); }
  static int& Cleared() { return GetData::PlayerContentData()->wantedRecordUseData->ClearMissionLevel; }
  static int64_t Diamonds() { return ItemGetInventorySystem::GetItemAmount("Item_Diamond"); }
  static ContentWantedUIManager& Map() { return Screen<ContentWantedUIManager>(); }
  static Button& Attack() { return Map().ButtonUIDic[ContentWantedUIManager::ButtonEnum::Button_Attack]; }
  // Returns the key of the castle that can be entered. Empty if there is none.
  static std::string OpenCastle() {
    std::string open;
    for (size_t i = 0; i < Map().MainCastleSlotList.Count(); ++i)
      if (auto& castle = Map().MainCastleSlotList[i]; castle.ButtonUIDic["Button_Castle"].IsInteractable())
        open += castle.AreaKey;
    return open;
  }
  static int CountCastles(const char* mark) {
    int marked = 0;
    for (size_t i = 0; i < Map().MainCastleSlotList.Count(); ++i)
      marked += Map().MainCastleSlotList[i].GetObjectUIDic[mark].IsActiveSelf();
    return marked;
  }
  static void Kill(bool isBoss) {
    for (ObjectEntity* fighter : std::vector(WorldManager::GetInstance().ObjectEntList)) {
      MonsterEntity* monster = fighter->MonsterEnt.Get();
      if (!monster || monster->IsBoss != isBoss) continue;
      monster->BattleDataUse.CurrentHp = 0;
      MonsterDieSystem::OnCheckDie(*monster, StageEnum::Wanted);
    }
  }
};

TEST_F(Wanted, CastlesFollowEachOtherAndNeedAPlayerLevel) {
  struct Case {
    int cleared, level;
    const char *castle, *open;  // castle of the next mission, and the castle that can be entered
    int chosen;
  };
  const int last = WantedDataInfoSystem::GetMissionLevelMax();
  for (const Case& one : {Case{0, 1, "Oddsock", "Oddsock", 1}, Case{9, 1, "Oddsock", "Oddsock", 10},
                          Case{10, 349, "Umbrella", "", 1}, Case{12, 350, "Umbrella", "Umbrella", 3},
                          Case{last, 9999, "Nobody", "Nobody", 10}}) {
    SCOPED_TRACE(std::to_string(one.cleared) + " cleared at level " + std::to_string(one.level));
    Cleared() = one.cleared;
    GetData::PlayerTitleData()->Level = one.level;
    Map().OnOpenUI();
    EXPECT_EQ(WantedDataInfoSystem::GetCurrentCastleKey(), one.castle);
    EXPECT_EQ(OpenCastle(), one.open);
    EXPECT_EQ(CountCastles("Get_Clear"), one.cleared / 10);
    EXPECT_EQ(CountCastles("Get_Current"), *one.open && one.cleared < last);
    EXPECT_EQ(RunData<WantedChoice>().SelectedWantedMissionIndex, one.chosen);
    Map().OnOpenWindowAreaUI();
    EXPECT_EQ(Map().WindowUIDic["Window_Area"].IsActiveSelf(), *one.open && one.cleared < last);
  }
}

TEST_F(Wanted, OnlyTheNextMissionCanBePlayed) {
  Cleared() = 12;
  Map().OnOpenUI();
  Map().MainCastleSlotList[1].ButtonUIDic["Button_Castle"].Click();
  const auto select = [](int index) -> Button& {
    return Map().MissionSlotList[size_t(index - 1)].ButtonUIDic["Button_Select"];
  };
  const auto isPosterOf = [](int index) {
    return Map().TextUIDic["Set_Win_Castle_Boss_Name"].Get() ==
           Map().MissionSlotList[size_t(index - 1)].TextUIDic["Set_Castle_Sub_Name"].Get();
  };
  EXPECT_FALSE(select(2).IsInteractable());
  EXPECT_TRUE(Attack().IsInteractable());
  EXPECT_TRUE(isPosterOf(3));
  select(5).Click();
  EXPECT_TRUE(isPosterOf(5));
  EXPECT_FALSE(Attack().IsInteractable());
  Attack().Click();
  EXPECT_EQ(Stage().PlayStageType, StageEnum::MainWorld);
}

TEST_F(Wanted, AMissionIsWonWithTheBossAndPaysOnce) {
  UpdateManager& events = UpdateManager::GetInstance();
  const auto win = [] { Kill(true); };
  const auto exit = [&] { events.StageExitEvent.OnStartAndClear(); };
  const auto timeOut = [&] {
    Stage().TimerRemainSeconds = .01f;
    game->Run(.1);
  };
  const auto die = [] {
    PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
    hero.BattleDataUse.CurrentHp = 0;
    PlayerDieSystem::OnCheckDie(hero, StageEnum::Wanted);
  };
  struct Case {
    const char* name;
    std::function<void()> end;
    int64_t diamonds;
  };
  Cleared() = 9;
  for (const Case& one :
       {Case{"exit", exit, 0}, Case{"time-out", timeOut, 0}, Case{"death", die, 0},
        Case{"last mission of a castle", win, 1000}, Case{"first mission of the next castle", win, 300}}) {
    SCOPED_TRACE(one.name);
    const int before = Cleared();
    const int64_t diamonds = Diamonds();
    if (!Map().IsOpenUI()) Map().OnOpenUI();
    Map().OnOpenWindowAreaUI();
    const std::string promised = Map().TextUIDic["Set_First_Reward_Amount"].Get(),
                      boss = Map().TextUIDic["Set_Win_Castle_Boss_Name"].Get();
    Attack().Click();
    ASSERT_TRUE(game->RunUntil(
        [] { return Stage().CurrentPhase == 1 && RunData<GetDataRealTime>().IsBattleStart; }, 15));
    EXPECT_FALSE(Map().IsOpenUI());
    EXPECT_EQ(Screen<BossLifeUIManager>().TextUIDic["Set_Boss_Name"].Get(), boss);
    Kill(false);
    EXPECT_FALSE(Stage().IsEnding) << "the boss is still alive";
    one.end();
    win();  // has no effect: the fight is over
    exit();
    EXPECT_EQ(Cleared() - before, one.diamonds > 0);
    ASSERT_TRUE(game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 10));
    EXPECT_EQ(Diamonds() - diamonds, one.diamonds);
    if (one.diamonds) {
      EXPECT_EQ(promised, GetWord::ShortNumber(double(one.diamonds)));
    }
    EXPECT_TRUE(Map().WindowUIDic["Window_Area"].IsActiveSelf()) << "the window with the next mission opens";
    Screen<ToastGetItemPopupUIManager>().OnCloseUI();
  }
}

TEST_F(Wanted, LeavingPaysNothingAndNoFightFollowsTheLastMission) {
  Cleared() = 0;
  const int64_t diamonds = Diamonds();
  for (double moment = 0; moment < 5; moment += .7) {
    StageStartSystem::OnStart(StageEnum::Wanted);
    game->Run(moment);
    StageStartSystem::OnStart(StageEnum::MainWorld);
    game->Run(.1);
    EXPECT_EQ(Cleared(), 0);
  }
  Cleared() = WantedDataInfoSystem::GetMissionLevelMax();
  StageStartSystem::OnStart(StageEnum::Wanted);
  EXPECT_TRUE(game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 5));
  EXPECT_EQ(Diamonds(), diamonds);
}

}  // namespace
}  // namespace Tessera
