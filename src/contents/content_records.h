// The player's saved progress in most features of this folder, and his points for calling helpers.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "contents/arena/arena_records.h"
#include "contents/dungeon/dungeon_records.h"
#include "contents/general_boss/general_boss_records.h"
#include "contents/wanted/wanted_records.h"
#include "contents/world_boss/world_boss_records.h"
#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"

namespace Tessera {

struct ContentPlayData {
  int InfiniteTowerLastClearFloor = 0;
  std::optional<OrderedMap<std::string, DungeonPlayData>> DungeonRecordDic;
  std::optional<GeneralBossRecordData> GeneralBossRecordUseData;
  std::optional<WantedRecordData> wantedRecordUseData;
  std::optional<std::vector<std::string>> StoryClearEpisodeKeyList;
  int StoryLevel = 1;
  std::optional<ArenaRecordData> ArenaRecordUseData;
  std::vector<ArenaContactPlayerRowData> ArenaContactPlayerList;
  DateTime ArenaContactPlayerListSetDateTime;  // server time
  std::optional<WorldBossLocalRecordData> WorldBossLocalRecordUseData;
  int HelperPoint = 0;
  DateTime HelperLastPointSetDateTime;  // server time
  int SpinKingChargePoint = 0;
  DateTime SpinKingLastChargeDateTime;  // server time
  RECORD_FIELDS(InfiniteTowerLastClearFloor, DungeonRecordDic, GeneralBossRecordUseData, wantedRecordUseData,
                StoryClearEpisodeKeyList, StoryLevel, ArenaRecordUseData, ArenaContactPlayerList,
                ArenaContactPlayerListSetDateTime, WorldBossLocalRecordUseData, HelperPoint,
                HelperLastPointSetDateTime, SpinKingChargePoint, SpinKingLastChargeDateTime)
};

}  // namespace Tessera
