// Tests the duel for the next class: victory, and all other ways in which it can end.
#include <algorithm>
#include <functional>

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
#include "core/events/update_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "game/game_fixture.h"
#include "growth/abilities/ability_tables.h"
#include "items/item_holdings.h"
#include "items/item_packs.h"
#include "items/popups/reward_popup.h"
#include "stats/player_battle_data.h"

namespace Tessera {
namespace {

class ClassChallenge : public GameTest {
 protected:
  ClassChallenge() {
    EXPECT_TRUE(game->StartToPlay());
    game->Run(3);  // until the main stage has begun
    GetData::PlayerMainStageData()->StageLevel = 30;
  }
  static StageContainer& Stage() { return RunData<StageContainer>(); }
  static int Grade() { return GetData::PlayerTitleData()->ClassGradeLevel; }
  static MonsterEntity* Guardian() {
    for (const ObjectEntity* fighter : WorldManager::GetInstance().ObjectEntList)
      if (MonsterEntity* monster = fighter->MonsterEnt.Get();
          monster && monster->MonsterKindType == MonsterKindEnum::Human && monster->IsBoss)
        return monster;
    return nullptr;
  }
  void StartDuel() {
    StageStartSystem::OnStart(StageEnum::ClassChallenge);
    ASSERT_TRUE(game->RunUntil([] { return RunData<GetDataRealTime>().IsBattleStart && Guardian(); }, 10));
  }
  static void KillGuardian() {
    MonsterEntity& guardian = *Guardian();
    guardian.BattleDataUse.CurrentHp = 0;
    MonsterDieSystem::OnCheckDie(guardian, Stage().PlayStageType);
  }
  static void RunOutOfTime() { Stage().TimerRemainSeconds = .01f; }
  static void Exit() { UpdateManager::GetInstance().StageExitEvent.OnStartAndClear(); }
  static void KillHero() {
    PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
    hero.BattleDataUse.CurrentHp = 0;
    PlayerDieSystem::OnCheckDie(hero, Stage().PlayStageType);
  }
  bool RunUntilMainStage() {
    return game->RunUntil(
        [] {
          return Stage().PlayStageType == StageEnum::MainWorld && RunData<GetDataRealTime>().IsBattleStart;
        },
        15);
  }
};

TEST_F(ClassChallenge, AVictoryGivesTheClassAndItsRewardOnce) {
  for (const int grade : {1, 2}) {
    const ClassGradeInfo& info = *AbilitySTO::GetInstance().ClassGradeDic.Find(grade);
    const ItemInventoryData reward = ItemPackSystem::GetItemPackList(info.Clear_Reward_Pack_Key)[1];
    const int64_t held = ItemGetInventorySystem::GetItemAmount(reward.ItemKey);
    const double damage = StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage;
    StartDuel();
    KillGuardian();
    EXPECT_EQ(Grade(), grade);
    Exit();
    RunOutOfTime();
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_EQ(Grade(), grade);
    EXPECT_EQ(ItemGetInventorySystem::GetItemAmount(reward.ItemKey), held + reward.Amount);
    EXPECT_FALSE(Guardian());
    EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage, damage);
  }
}

TEST_F(ClassChallenge, LeavingRightAfterAVictoryKeepsTheStatsAndTheReward) {
  const double damage = StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage;
  game->Run(5);
  Screen<RotationAttendanceUIManager>().OnCloseUI();  // the daily gifts, which open when play begins
  StartDuel();
  KillGuardian();
  game->Run(.5);
  StageStartSystem::OnStart(StageEnum::MainWorld);
  EXPECT_GT(StatPlayerBattleDataSetSystem::GetNormalBattleData().NormalDamage, damage);
  EXPECT_TRUE(game->RunUntil([] { return Screen<ToastGetItemPopupUIManager>().IsOpenUI(); }, 5));
}

TEST_F(ClassChallenge, AnyOtherEndGivesNoClassAndRemovesTheGuardian) {
  const std::pair<const char*, std::function<void()>> endings[] = {
      {"time-out", RunOutOfTime},
      {"exit", Exit},
      {"death", KillHero},
      {"another stage", [] { StageStartSystem::OnStart(StageEnum::MainWorld); }},
      {"exit after a time-out", [this] {
         RunOutOfTime();
         game->Run(.5);
         Exit();
       }}};
  for (const auto& [name, finish] : endings) {
    SCOPED_TRACE(name);
    StartDuel();
    finish();
    ASSERT_TRUE(RunUntilMainStage());
    EXPECT_EQ(Grade(), 0);
    EXPECT_FALSE(Guardian());
  }
}

}  // namespace
}  // namespace Tessera
