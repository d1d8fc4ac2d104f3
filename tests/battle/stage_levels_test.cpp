#include "battle/stage/stage_levels.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <utility>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "battle/stage/event_item_drops.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_records.h"
#include "core/managers/data_manager.h"
#include "engine/engine.h"
#include "engine/run_data.h"
#include "places.h"

namespace Tessera {
namespace {

class StageLevels : public testing::Test {
 protected:
  StageLevels() {
    auto& player = RunData<LoadedDocuments>().PlayerUseData;
    player = std::make_unique<PlayerData>();
    player->MainStagePlayUseData.emplace();
  }
  Engine engine_{{.content = kContentFolder}};
};

TEST_F(StageLevels, RepeatTheFiftyStepsInEachClass) {
  for (const auto& [level, name, step] : {std::tuple(1, "1-1", 1),
                                          {50, "1-50", 50},
                                          {51, "2-1", 1},
                                          {100, "2-50", 50},
                                          {2147483647, "42949673-47", 47}}) {
    EXPECT_EQ(StageMainStageLevelSystem::GetStageName(level), name);
    ASSERT_TRUE(StageDataInfoSystem::GetStageInfo(level)) << level;
    EXPECT_EQ(StageDataInfoSystem::GetStageInfo(level)->Stage_Step, step);
  }
}

TEST_F(StageLevels, NameTheHighestWonStageWithAMonster) {
  const auto firstStepWith = [](const std::string& monster) {
    for (const auto& [key, row] : StageSTO::GetInstance().Dic)
      if (std::ranges::count(row.Spawn_Monster_Keys, monster)) return row.Stage_Step;
    return 0;
  };
  const int step = firstStepWith("Monster_Duskwing");
  const std::string text = std::to_string(step);
  MainStagePlayData& progress = *GetData::PlayerMainStageData();
  progress.StageLevel = 50 + step + 1;
  EXPECT_EQ(StageMainStageLevelSystem::GetSpawnStageName("Monster_Duskwing"), "2-" + text);
  progress.StageLevel = 50 + step;
  EXPECT_EQ(StageMainStageLevelSystem::GetSpawnStageName("Monster_Duskwing"), "1-" + text);
  progress.StageLevel = 1;  // not met yet: names the stage where it will first appear
  EXPECT_EQ(StageMainStageLevelSystem::GetSpawnStageName("Monster_Duskwing"), "1-" + text);
}

TEST_F(StageLevels, DropEventItemsOnlyWhileTheirEventRuns) {
  auto& rows = const_cast<StageSTO&>(StageSTO::GetInstance()).StageEventItemInfoDic;
  const auto before = std::exchange(rows, {});
  rows["event"] = {.Start_Utc_Date_Time = "2026-03-10",
                   .End_Utc_Date_Time = "2026-03-20",
                   .Item_Key = "Item_Event_Dice_01",
                   .Item_Amount = 1,
                   .Drop_Chance = 1};
  const struct {
    int day;
    bool isDropped, isPaidForTwoDaysAway;
  } cases[] = {{9, false, false}, {11, true, false}, {15, true, true}, {21, false, false}};
  for (const auto& [day, isDropped, isPaidForTwoDaysAway] : cases) {
    const DateTime now = DateTime::Utc({2026, 3, day});
    DataManager::GetInstance().ServerDateTime = now;
    StageEventItemDropSystem::OnSetStageDropEventItemList();
    EXPECT_EQ(!RunData<StageContainer>().DropEventItemList.empty(), isDropped) << day;
    EXPECT_EQ(!StageEventItemDropSystem::GetEventItemByIdleStartDateTime(now.AddDays(-2)).empty(),
              isPaidForTwoDaysAway)
        << day;
  }
  rows = before;
}

}  // namespace
}  // namespace Tessera
