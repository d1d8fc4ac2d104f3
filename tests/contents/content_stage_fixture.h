// Base of the tests for fights in dungeons, the tower and so on. The player starts on the main stage.
#pragma once

#include <vector>

#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_life.h"
#include "battle/stage/stage_records.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "events/attendance/rotation_attendance_screen.h"
#include "game/game_fixture.h"
#include "items/item_holdings.h"

namespace Tessera {

class ContentStageTest : public GameTest {
 protected:
  void SetUp() override {
    GameTest::SetUp();
    ASSERT_TRUE(game->StartToPlay());
    game->Run(5);
    Screen<RotationAttendanceUIManager>().OnCloseUI();  // the daily gifts, which open when play begins
  }
  static StageContainer& Stage() { return RunData<StageContainer>(); }
  static int64_t Held(const std::string& item) { return ItemGetInventorySystem::GetItemAmount(item); }
  bool RunUntilRound(int round) {
    return game->RunUntil(
        [=] { return Stage().CurrentPhase == round && RunData<GetDataRealTime>().IsBattleStart; }, 15);
  }
  bool RunUntilMainStage() {
    return game->RunUntil([] { return Stage().PlayStageType == StageEnum::MainWorld; }, 10);
  }
  static void KillAll() {
    for (ObjectEntity* fighter : std::vector(WorldManager::GetInstance().ObjectEntList)) {
      MonsterEntity* monster = fighter->MonsterEnt.Get();
      if (!monster) continue;
      monster->BattleDataUse.CurrentHp = 0;
      MonsterDieSystem::OnCheckDie(*monster, Stage().PlayStageType);
    }
  }
  static void KillHero() {
    PlayerEntity& hero = *WorldManager::GetInstance().PlayerEnt;
    hero.BattleDataUse.CurrentHp = 0;
    PlayerDieSystem::OnCheckDie(hero, Stage().PlayStageType);
  }
};

}  // namespace Tessera
