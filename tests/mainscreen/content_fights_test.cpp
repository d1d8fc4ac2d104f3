// Tests the bars, cards and buttons over fights in dungeons, duels and the like.
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "core/events/update_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "game/game_fixture.h"
#include "mainscreen/fight/battle_bar.h"
#include "mainscreen/fight/player_battle.h"
#include "mainscreen/top_info.h"

namespace Tessera {
namespace {

class ContentFights : public GameTest {
 protected:
  ContentFights() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(1);
    StageStartSystem::OnLeave();  // leaves only the hero on the field
  }
  StageContainer& stage = RunData<StageContainer>();
};

TEST_F(ContentFights, GaugesFollowTheStageUntilTheBarCloses) {
  BattleBarUIManager& bar = Screen<BattleBarUIManager>();
  const Image &time = bar.ImageUIic["Set_Timer_Slider"], &kills = bar.ImageUIic["Set_Counter_Slider"];
  const Text& count = bar.TextUIDic["Set_Counter_Count"];
  stage.PlayStageType = StageEnum::Dungeon;
  stage.GoalKillCount = 12;
  stage.CurrentKillCount = 0;
  bar.OnOpenUI();
  bar.OnStartTimeMonitor();
  bar.OnStartKillCounterMonitor();
  EXPECT_EQ(time.Fill(), 1);
  EXPECT_EQ(count.Get(), "0/12");

  stage.TimerMaxSeconds = 40;
  stage.TimerRemainSeconds = 20;
  stage.CurrentKillCount = 12;
  game->Run(.7);
  EXPECT_NEAR(time.Fill(), .5, .05);
  EXPECT_EQ(count.Get(), "12/12");
  EXPECT_NEAR(kills.Fill(), 1, .01);

  bar.OnCloseUI();
  stage.CurrentKillCount = 3;
  game->Run(.7);
  EXPECT_EQ(count.Get(), "12/12") << "a closed bar isn't updated";
  bar.OnOpenUI();
  for (const auto& [name, window] : bar.WindowUIDic.All()) EXPECT_FALSE(window->IsActiveSelf()) << name;
}

TEST_F(ContentFights, TheDamageCounterShowsTheNextMark) {
  BattleBarUIManager& bar = Screen<BattleBarUIManager>();
  bar.OnOpenUI();
  bar.OnStartDamageCount();
  bar.DamageCountSys.OnSetMarks([](double damage) -> std::optional<DamageMark> {
    if (damage <= 100) return DamageMark{100, "first"};
    if (damage <= 300) return DamageMark{300, "second"};
    return std::nullopt;
  });
  struct Step {
    double hit;
    const char* mark;
    double way;
  };
  for (const auto& [hit, mark, way] :
       {Step{50, "first", .5}, Step{50, "first", 1}, Step{100, "second", .5}, Step{300, "second", 1}}) {
    stage.AddHitDamage(hit);
    bar.DamageCountSys.OnCountUIUpdate();
    game->Run(2);
    EXPECT_EQ(bar.TextUIDic["Set_Damage_Count"].Get(), std::to_string(int(stage.HitDamage)));
    EXPECT_EQ(bar.TextUIDic["Set_Mark_Name"].Get(), mark);
    EXPECT_NEAR(bar.ImageUIic["Set_Mark_Slider"].Fill(), way, .01) << stage.HitDamage;
  }
}

TEST_F(ContentFights, TheExitButtonWorksOnlyOnce) {
  BattleBarUIManager& bar = Screen<BattleBarUIManager>();
  Button& exit = bar.ButtonUIDic["Button_Exit"];
  int exits = 0;
  bar.OnOpenUI();
  bar.OnStartExit([&] { ++exits; });
  exit.Tap();
  exit.Tap();
  EXPECT_EQ(exits, 1);
  bar.OnStartExit([&] { ++exits; });
  bar.ButtonSys.OnDisableExitButton();
  exit.Tap();
  EXPECT_EQ(exits, 1) << "the exit is disabled after the end of the fight";
}

TEST_F(ContentFights, TheTopBarShowsTheHerosLifeOnlyInDuels) {
  const Image& life = Screen<TopInfoUIManager>().ImageUIic["Set_Hp_Gauge"];
  BattleData& hero = WorldManager::GetInstance().PlayerEnt->BattleDataUse;
  hero.CurrentHp = hero.FullHp / 2;
  for (const auto& [kind, share] : {std::pair(StageEnum::MainWorld, 1.), {StageEnum::Arena, .5}}) {
    stage.PlayStageType = kind;
    game->Run(.3);
    EXPECT_NEAR(life.Fill(), share, .05) << EnumName(kind);
  }
}

TEST_F(ContentFights, EveryFighterExceptPartnersHasACard) {
  PlayerEntity& rival = SpawnFighter({.team = 2, .numbers = {.CurrentHp = 50, .FullHp = 100}});
  PlayerPrivateDataSystem::OnSetOtherPlayer(rival, "Rowan", "", 87);
  SpawnFighter({.isPartner = true}).ObjectEnt->PartnerKey = "Partner_001";
  PlayerBattleUIManager& list = Screen<PlayerBattleUIManager>();
  list.OnOpenUI();
  ASSERT_EQ(list.playerSlotList.Count(), 2u);
  ArenaBattlePlayerSlotUIEntity &own = list.playerSlotList[0], &his = list.playerSlotList[1];
  EXPECT_TRUE(own.GetObjectUIDic["Get_Owner"].IsActiveSelf());
  EXPECT_FALSE(his.GetObjectUIDic["Get_Owner"].IsActiveSelf());
  EXPECT_EQ(his.TextLegacyUIDic["Set_Nickname"].Get(), "Rowan");

  const Slider& gauge = his.GetObjectUIDic["Get_Gauge_Slider"].Add<Slider>();
  rival.BattleDataUse.CurrentHp = rival.BattleDataUse.FullHp / 4;
  game->Run(.5);
  EXPECT_NEAR(gauge.Value(), .25, .01);
  rival.OnRelease();
  game->Run(.5);
  EXPECT_EQ(gauge.Value(), 0) << "the gauge of a fighter who has left is empty";
  list.OnCloseUI();
}

}  // namespace
}  // namespace Tessera
