// A fight takes the same course in power-save mode and in a slow window.
#include <gtest/gtest.h>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "battle/effects/object_entity.h"
#include "battle/monsters/monster_entity.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_start.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "companions/partners/partners.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "game/game_fixture.h"
#include "items/item_adding.h"

namespace Tessera {
namespace {

class FightCourse : public GameTest {
 protected:
  // Runs two minutes of a fight. Returns the phase and the position and HP of every fighter, recorded twice a
  // second.
  std::vector<std::string> Fight(StageEnum stage, bool isSaving, int stepsASecond = 30) {
    identity =
        (isSaving ? "asleep at " : "awake at ") + std::string(EnumName(stage)) + std::to_string(stepsASecond);
    Restart(kContentFolder, identity, 0);
    EXPECT_TRUE(game->StartToPlay());
    StageStartSystem::OnStart(StageEnum::None);
    game->Run(5);
    ItemToInventorySystem::OnAddItemToInventory("Item_Partner_001", 1);
    PartnerRecordSystem::OnPartnerEquip("Item_Partner_001");
    MainStagePlayData& progress = *GetData::PlayerMainStageData();
    progress.StageLevel = progress.PlayStageLevel = 5;
    RunData<GetDataRealTime>().IsPowerSaveMode = isSaving;
    // In this dungeon, the monsters teleport or create decoys of themselves.
    RunData<StageContainer>().SetPlayDungeonKey("Content_Dungeon_Stat_Dice", 1);
    game->engine.random.Seed(7);
    StageStartSystem::OnStart(stage);
    std::vector<std::string> course;
    for (int i = 0; i < 240; ++i) {
      for (int step = 0; step < stepsASecond / 2; ++step) game->CatchUp(1. / stepsASecond);
      course.push_back(State());
    }
    return course;
  }

 private:
  static std::string State() {
    const WorldManager& world = WorldManager::GetInstance();
    std::string state = std::to_string(RunData<StageContainer>().CurrentPhase);
    const auto add = [&state](const SceneObject& object, const BattleData& numbers) {
      const Vec2 at = object.WorldPosition();
      state +=
          "; " + std::to_string(at.x) + " " + std::to_string(at.y) + " " + std::to_string(numbers.CurrentHp);
    };
    for (const ObjectEntity* each : world.ObjectEntList)
      each->MonsterEnt ? add(each->Object(), each->MonsterEnt->BattleDataUse)
                       : add(each->Object(), each->PlayerEnt->BattleDataUse);
    for (const PlayerEntity* partner : world.PartnerPlayerEntList)
      add(partner->Object(), partner->BattleDataUse);
    return state;
  }
};

TEST_F(FightCourse, IsTheSameInPowerSaveMode) {
  for (const StageEnum stage : {StageEnum::MainWorld, StageEnum::Dungeon}) {
    const auto normal = Fight(stage, false), saving = Fight(stage, true);
    for (size_t i = 0; i < normal.size(); ++i)
      ASSERT_EQ(normal[i], saving[i]) << EnumName(stage) << " after " << double(i + 1) / 2 << " seconds";
  }
}

TEST_F(FightCourse, IsTheSameInASlowWindow) {
  EXPECT_EQ(Fight(StageEnum::MainWorld, false), Fight(StageEnum::MainWorld, false, 6));
}

}  // namespace
}  // namespace Tessera
