// The player's records in the contents: tower, dungeons, bosses, arena, missions and stories.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "engine/date_time.h"
#include "engine/ordered_map.h"
#include "engine/record.h"
#include "services/playfab.h"
#include "social/ranking_records.h"

namespace Tessera {

struct DungeonPlayData {
  std::string DungeonKey;
  int ClearChapterIndex = 0;     // the last one cleared
  int64_t DailyChargePoint = 0;  // free entries left today
  RECORD_FIELDS(DungeonKey, ClearChapterIndex, DailyChargePoint)
};

struct GeneralBossRecordData {
  double MyBestRecord = 0;  // of the month
  int LastClearStepLevel = 0;
  int GeneralBossDealInsertDateInt = 202312;  // the record's month: year * 100 + month
  RECORD_FIELDS(MyBestRecord, LastClearStepLevel, GeneralBossDealInsertDateInt)
};

struct WantedRecordData {
  int ClearMissionLevel = 0;
  int PlayMissionRemainSoliderCount = 0;
  bool isRemainSet = false;
  RECORD_FIELDS(ClearMissionLevel, PlayMissionRemainSoliderCount, isRemainSet)
};

struct ArenaRecordData {
  int DailyPlayCount = 0;
  int SeasonVersion = 0;
  std::string LastPlayDate;  // the server's day that is counted
  std::optional<std::vector<MyRankRecordRowData>> SeasonRankRecordList;
  ArenaReportData Report;
  RECORD_FIELDS(DailyPlayCount, SeasonVersion, LastPlayDate, SeasonRankRecordList, Report)
};

// An opponent on offer; one made up has an id that begins with "BOT" and no entry.
struct ArenaContactPlayerRowData {
  std::string PlayfabId;
  int BattleCount = 0;
  std::optional<PlayerLeaderboardEntry> PlayerEntry;
  RECORD_FIELDS(PlayfabId, BattleCount, PlayerEntry)
};

struct WorldBossRewardRowData {
  int LeaderboardVersion = -1;
  std::string ClaimDate;
  int TargetRank = 0;
  bool IsClaim = false;
  RECORD_FIELDS(LeaderboardVersion, ClaimDate, TargetRank, IsClaim)
};

struct WorldBossLocalRecordData {
  int LeaderboardVersion = -1;  // the season
  std::string Today;
  double BestDamage = 0;
  int TodayFreeAttackCount = 0;
  OrderedMap<int, int> FreeAttackCountDic;  // by season
  OrderedMap<int, int> PaidAttackCountDic;
  std::vector<WorldBossRewardRowData> RewardList;
  RECORD_FIELDS(LeaderboardVersion, Today, BestDamage, TodayFreeAttackCount, FreeAttackCountDic,
                PaidAttackCountDic, RewardList)
};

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
