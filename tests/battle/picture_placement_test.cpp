// Tests where the fighters are drawn, see battle/show/picture_placement.h.
#include "battle/show/picture_placement.h"

#include <algorithm>
#include <cmath>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/boss_entrance.h"
#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_spawn.h"
#include "battle/show/figures.h"
#include "battle/show/spot_picker.h"
#include "battle/show/victory_exit.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_animation.h"
#include "battle/units/unit_spawn.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "engine/scene_object.h"
#include "engine/view/renderers.h"
#include "engine/view/world_view.h"
#include "game/game_fixture.h"
#include "mainscreen/joystick.h"
#include "mainscreen/settings/power_save_mode.h"

namespace Tessera {
namespace {

TEST(SpotPicker, SpreadsOutPicturesThatWantTheSamePlace) {
  const PictureSpot person{.halfWidth = .8, .height = 2, .maxDistance = 5};
  const auto pickPlaces = [&](const std::vector<Vec2>& last) {
    SpotPicker picker;
    std::vector<Vec2> places;
    for (const Vec2 before : last) places.push_back(picker.Take(person, {0, 0}, before));
    return places;
  };
  const std::vector<Vec2> places = pickPlaces(std::vector<Vec2>(9));
  EXPECT_EQ(places[0], Vec2()) << "the first picture gets the place that it wants";
  for (size_t a = 0; a < places.size(); ++a)
    for (size_t b = 0; b < a; ++b) {
      const Vec2 way = places[a] - places[b];
      EXPECT_TRUE(std::abs(way.x) > 1.3 || std::abs(way.y) > 1) << way.x << ", " << way.y;
    }
  EXPECT_EQ(pickPlaces(places), places) << "otherwise the pictures would never stand still";
}

class PicturePlacementTest : public GameTest {
 protected:
  static void Fight(int level, StageEnum stage = StageEnum::MainWorld) {
    MainStagePlayData& progress = *GetData::PlayerMainStageData();
    progress.StageLevel = progress.PlayStageLevel = level;
    StageStartSystem::OnStart(stage);
  }
  // Results of checks that are made ten times a second while the hero pauses between two attacks.
  struct Counts {
    int checks = 0,
        hidden = 0,  // how often the hero and his target largely covered each other
        cutOff = 0,  // how often the boss that the hero attacked extended beyond the screen
        uneven = 0;  // how often the hero stood much higher or lower than his target
  };
  Counts Watch(double seconds) {
    Counts counts;
    for (double time = 0; time < seconds; time += .1) {
      game->Run(.1);
      GameWorldView().MoveCamera(.1, kCanvasHeight);
      const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
      const ObjectEntity* target = hero.PlayerTargetingCom.TargetObjectEnt.Get();
      if (!RunData<GetDataRealTime>().IsBattleStart || !target ||
          hero.AvatarStatusType != AvatarStatusEnum::AttackDelay)
        continue;
      const Figure own = Figure::Of(*hero.ObjectEnt), enemy = Figure::Of(*target);
      const Vec2 way = enemy.Place() - own.Place();
      ++counts.checks;
      counts.hidden += std::abs(way.x) < .6 * own.HalfPicture() && std::abs(way.y) < own.Height() / 2;
      counts.uneven += std::abs(way.y) > .7;
      if (!enemy.isBoss) continue;
      const double behind = enemy.monster->MonsterBodySpriteRenderer
                                ? BossReach(*enemy.monster, enemy.Place().y, false)
                                : enemy.HalfPicture();
      const Vec2 end = enemy.Place() + Vec2{way.x < 0 ? -behind : behind, 0};
      const double seen = GameWorldView().CurrentFrame()(WorldToCanvas(end)).x;
      counts.cutOff += seen < -10 || seen > kCanvasWidth + 10;
    }
    return counts;
  }
};

TEST_F(PicturePlacementTest, TheHeroAndHisTargetAreVisible) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const auto fight = [&](StageEnum stage, int level) {
    SCOPED_TRACE(std::string(EnumName(stage)) + " " + std::to_string(level));
    Fight(level, stage);
    const Counts counts = Watch(45);
    EXPECT_GT(counts.checks, 10);
    EXPECT_LT(counts.hidden, counts.checks / 10 + 1);
    EXPECT_EQ(counts.cutOff, 0);
    return counts;
  };
  fight(StageEnum::MainWorld, 5);
  const Counts exam = fight(StageEnum::ClassChallenge, 30);
  EXPECT_LT(exam.uneven, exam.checks / 4) << "the hero and his opponent stand level";
}

TEST_F(PicturePlacementTest, TheIconsDontCoverTheHeroBesideABoss) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  Fight(10);
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  constexpr double kPhone = 2340;
  int checks = 0, covered = 0;
  for (double time = 0; time < 50; time += .1) {
    game->Run(.1);
    GameWorldView().MoveCamera(.1, kPhone);
    const bool isBossHere = std::ranges::any_of(
        WorldManager::GetInstance().ObjectEntList,
        [](const ObjectEntity* fighter) { return fighter->MonsterEnt && fighter->MonsterEnt->IsBoss; });
    hero.BattleDataUse.NormalDamage = hero.BattleDataUse.CriticalDamage = isBossHere ? 1 : 1e12;
    if (!isBossHere) continue;
    const Figure own = Figure::Of(*hero.ObjectEnt);
    ++checks;
    covered += std::abs(own.Place().x) + own.HalfPicture() / 2 > GameWorldView().VisibleHalfWidth();
  }
  EXPECT_GT(checks, 50);
  EXPECT_EQ(covered, 0);
}

TEST_F(PicturePlacementTest, TheHerosPictureFollowsTheJoystick) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  Fight(10);
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const auto isBossHere = [&hero] {
    hero.BattleDataUse.NormalDamage = hero.BattleDataUse.CriticalDamage = 1e12;
    return RunData<StageContainer>().CurrentPhase == 3 && RunData<GetDataRealTime>().IsBattleStart;
  };
  ASSERT_TRUE(game->RunUntil(isBossHere, 60));
  for (const ObjectEntity* fighter : WorldManager::GetInstance().ObjectEntList)
    if (fighter->MonsterEnt) fighter->MonsterEnt->BattleDataUse.SetFullHp(1e18);
  const auto shown = [&hero] { return Figure::Of(*hero.ObjectEnt).Place(); };
  // Beside the boss, the picture is away from the hero's real position.
  const auto isAside = [&] { return std::abs(shown().x - hero.Object().WorldPosition().x) > 1; };
  ASSERT_TRUE(game->RunUntil(isAside, 60));
  Button& area =
      Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->ButtonUIDic["Button_Touch_Area"];
  area.OnPointerDown.Raise();
  area.OnDrag.Raise({400, 500});
  for (const double pixels : {30, 200}) {
    const Vec2 before = shown();
    area.OnDrag.Raise({400, 500 - pixels});
    game->Run(.3);
    const Vec2 way = shown() - before;
    EXPECT_GT(way.y, std::abs(way.x)) << "it returned to the real position first, " << pixels;
  }

  const auto steer = [&](double x) {
    area.OnDrag.Raise({x, 500});
    game->Run(1.5);
    return shown().x;
  };
  const double left = steer(200), right = steer(800);
  EXPECT_LT(left, right - 2);
  const double half = Figure::Of(*hero.ObjectEnt).HalfPicture() / 2;
  EXPECT_LT(std::abs(left) + half, GameWorldView().VisibleHalfWidth()) << "it left the screen";
}

TEST_F(PicturePlacementTest, OnlyASidewaysThumbTurnsTheHero) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  StageStartSystem::OnStart(StageEnum::HomeTown);
  game->Run(5);
  const PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const auto isSeenRight = [&hero] { return hero.IsFlip != hero.SortingGroupCom->IsTurned; };
  Button& area =
      Screen<JoystickSystem>().Object().GetInChildren<DynamicJoystick>()->ButtonUIDic["Button_Touch_Area"];
  area.OnPointerDown.Raise();
  area.OnDrag.Raise({400, 500});
  for (const Vec2 finger : {Vec2{500, 500}, Vec2{400, 500}, Vec2{395, 400}}) {
    area.OnDrag.Raise(finger);
    game->Run(.3);
    EXPECT_TRUE(isSeenRight()) << finger.x << ", " << finger.y;
  }
  area.OnPointerUp.Raise();
  game->Run(.3);
  EXPECT_TRUE(isSeenRight()) << "he doesn't turn by himself when the thumb is lifted";
}

TEST_F(PicturePlacementTest, AfterPowerSaveModeAllPicturesAreInPlaceAtOnce) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  PowerSaveModeUIManager& powerSave = Screen<PowerSaveModeUIManager>();
  powerSave.OnOpenUI();
  game->Run(10);
  ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart; }, 10));
  game->Run(1);
  powerSave.OnCloseUI();
  game->RunFrame(GameSession::kFrame);
  for (const ObjectEntity* fighter : WorldManager::GetInstance().ObjectEntList)
    EXPECT_LT(Distance(Figure::Of(*fighter).Place(), fighter->Object().Get<PicturePlacement>()->Place()),
              .01);
}

TEST_F(PicturePlacementTest, AfterABossTheHeroIsntShownTwice) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  const auto victoryExit = [] {
    const auto& roots = GameScene().Roots();
    const auto found = std::ranges::find_if(
        roots, [](const SceneObject* root) { return root->IsActive() && root->Get<VictoryExit>(); });
    return found == roots.end() ? nullptr : *found;
  };
  for (const int level : {14, 16, 20}) {
    SCOPED_TRACE(level);
    Fight(level);
    int stepsWithBoss = 0, checks = 0;
    for (double time = 0; time < 60 && (checks == 0 || victoryExit()); time += .05) {
      game->Run(.05);
      GameWorldView().MoveCamera(.05, kCanvasHeight);
      stepsWithBoss += std::ranges::any_of(
          WorldManager::GetInstance().ObjectEntList,
          [](const ObjectEntity* fighter) { return fighter->MonsterEnt && fighter->MonsterEnt->IsBoss; });
      const bool isSpared = stepsWithBoss > 0 && stepsWithBoss < 100;
      hero.BattleDataUse.NormalDamage = hero.BattleDataUse.CriticalDamage = isSpared ? 1 : 1e12;
      if (!victoryExit() || !hero.Object().IsActive()) continue;
      const Figure figure = Figure::Of(*hero.ObjectEnt);
      EXPECT_LT(Distance(figure.Place(), victoryExit()->Position()), .01) << checks;
      EXPECT_EQ(figure.renderer->Tint.alpha, 0) << "the victory exit shows the hero instead";
      ++checks;
    }
    EXPECT_GT(checks, 5);
    game->Run(2);
    EXPECT_EQ(Figure::Of(*hero.ObjectEnt).renderer->Tint.alpha, 1);
  }
}

TEST_F(PicturePlacementTest, ARivalStaysVisibleWhileTheHeroAttacksMonsters) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  StageStartSystem::OnStart(StageEnum::DungeonBattle);
  constexpr double kPhone = 2340;
  int checks = 0, covered = 0;
  for (double time = 0; time < 20; time += .1) {
    game->Run(.1);
    GameWorldView().MoveCamera(.1, kPhone);
    for (const ObjectEntity* fighter : WorldManager::GetInstance().ObjectEntList) {
      if (!fighter->PlayerEnt || fighter->PlayerEnt->IsOwner) continue;
      // Skips the first look at the rival, who has only just appeared.
      covered +=
          checks++ > 0 && std::abs(Figure::Of(*fighter).Place().x) > GameWorldView().VisibleHalfWidth();
    }
  }
  EXPECT_GT(checks, 50);
  EXPECT_EQ(covered, 0);
}

TEST_F(PicturePlacementTest, OpponentsStandLevelAndADeadOneStaysInPlace) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  StageStartSystem::OnLeave();
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  PlayerPositionSystem::OnSetArenaPositionByOwner(hero);
  PlayerEntity& rival = SpawnFighter({.team = 2, .place = Vec2{3, 0}, .numbers = hero.BattleDataUse});
  game->Run(1);
  EXPECT_NEAR(Figure::Of(*rival.ObjectEnt).Place().y, Figure::Of(*hero.ObjectEnt).Place().y, .1);

  rival.Object().SetWorldPosition({-5, 2});
  game->Run(.3);  // the rival's picture is still on its way
  PlayerBehaviorAnimationSystem::OnDie(rival);
  const Vec2 fallen = Figure::Of(*rival.ObjectEnt).Place();
  hero.Object().SetWorldPosition({3, -1});
  game->Run(1);
  EXPECT_LT(Distance(Figure::Of(*rival.ObjectEnt).Place(), fallen), .01)
      << "the dead rival stays where he fell";
  PlayerEntity& next = SpawnFighter({.place = fallen});
  game->Run(1);
  EXPECT_LT(Distance(Figure::Of(*next.ObjectEnt).Place(), fallen), .01) << "nobody makes room for the dead";
}

TEST_F(PicturePlacementTest, TheHeroStaysOnHisSideOfTheMonsterThatHeStrikes) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  StageStartSystem::OnLeave();
  PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
  hero.Object().SetWorldPosition({3, 0});
  game->Run(1);
  for (const bool isBoss : {false, true}) {
    MonsterEntity& monster = *SpawnMonster(
        {.isBoss = isBoss}, isBoss ? MonsterSpawn{"Monster_Boss_Jackgrin", "Stat_Boss_Jackgrin", 1, 2.2}
                                   : MonsterSpawn{"Monster_Mossling", "Stat_Monster_Mossling"});
    monster.Object().SetWorldPosition({4, 0});
    monster.Object().Get<PicturePlacement>()->Appear();
    hero.PlayerTargetingCom.TargetObjectEnt = monster.ObjectEnt;
    // The fight moves the hero past the monster, but his picture stays on the left side.
    for (const double x : {3., 5.5}) {
      hero.Object().SetWorldPosition({x, 0});
      game->Run(1);
      const Figure own = Figure::Of(*hero.ObjectEnt), enemy = Figure::Of(*monster.ObjectEnt);
      const double way = enemy.Place().x - own.Place().x;
      EXPECT_GT(way, 0) << "the hero runs to the other side";
      EXPECT_LT(way, own.HalfPicture() + enemy.HalfPicture() + 1) << "the hero is too far away";
    }
    monster.OnRelease();
  }
}

TEST_F(PicturePlacementTest, BriefTurnsArentShown) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  StageStartSystem::OnLeave();
  PlayerEntity& unit = SpawnFighter({.place = Vec2{3, 0}});
  const auto isSeenRight = [&unit] { return unit.IsFlip != unit.SortingGroupCom->IsTurned; };
  const auto turn = [&](double seconds) {
    PlayerAvatarDirectionSystem::OnSetToSight(unit, !unit.IsFlip);
    const bool before = isSeenRight();
    game->Run(seconds);
    return isSeenRight() != before;
  };
  game->Run(1);
  EXPECT_FALSE(turn(.1));
  EXPECT_FALSE(turn(1)) << "he turned back before his picture had followed";
  EXPECT_TRUE(turn(1));
  unit.AvatarStatusType = AvatarStatusEnum::AttackDelay;
  EXPECT_TRUE(turn(.03)) << "an attacking unit turns at once";
}

TEST_F(PicturePlacementTest, HelpersWaitOnBothSidesOfTheHerosLandingPlace) {
  ASSERT_TRUE(game->StartToPlay());
  game->Run(2);
  const auto isHeroHere = [] { return WorldManager::GetInstance().PlayerEnt->Object().IsActive(); };
  ASSERT_TRUE(game->RunUntil([&] { return !isHeroHere(); }, 60));
  ASSERT_TRUE(game->RunUntil(isHeroHere, 5));
  int left = 0, right = 0;
  for (const ObjectEntity* object : WorldManager::GetInstance().ObjectEntList) {
    const PlayerEntity* unit = object->PlayerEnt.Get();
    if (!unit || unit->IsOwner) continue;
    const double x = Figure::Of(*object).Place().x;
    left += x < -1;
    right += x > 1;
  }
  EXPECT_EQ(left, 2);
  EXPECT_EQ(right, 2);
}

}  // namespace
}  // namespace Tessera
