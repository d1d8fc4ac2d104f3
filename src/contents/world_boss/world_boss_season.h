// The week's race against the world boss. Its season is that of its board. The best damage counts; what the
// last place has earned comes by mail, once, when the player next enters.
#pragma once

#include <string_view>

#include "contents/world_boss/world_boss_table.h"
#include "engine/routine.h"
#include "social/ranking/boards.h"

namespace Tessera {

struct WorldBossLocalRecordData;

namespace WorldBossDataInfoSystem {
const WorldBossInfo& GetPlayWorldBossInfo();
const WorldBossPatternInfo* GetPlayWorldBossPatternInfo(std::string_view patternKey);
int GetPrevLeaderBoardVersion();
}  // namespace WorldBossDataInfoSystem

namespace WorldBossSeasonTimeSystem {
DateTime GetNextSeasonEndDate(const WorldBossInfo& info);
double GetFullTime(const WorldBossInfo& info);  // seconds
}  // namespace WorldBossSeasonTimeSystem

inline constexpr RankingListLoad WorldBossRankingLoadSystem(LeaderboardEnum::WorldBoss, 20);
inline constexpr MyRankingLoad WorldBossMyRankingLoadSystem(LeaderboardEnum::WorldBoss);

namespace WorldBossLocalRecordSystem {
WorldBossLocalRecordData& GetRecord();
int GetSeasonNo();  // -1 before the first one
void OnSetNewSeasonDataToLocal(int leaderboardVersion);
void OnBeginSeason();  // the board's, once that is known
}  // namespace WorldBossLocalRecordSystem

namespace WorldBossCheckSystem {
bool IsSeasonOut();    // one is over, and the next hasn't begun
bool IsSeasonKnown();  // the board was read since the last one ended
// Never before the board was read.
bool IsDifferentSeasonVersionByLocalRecord();
bool IsPrevSeasonPlayer(int prevSeasonNo);
// Also when there is nothing to claim.
bool IsClaimLastSeasonReward(int prevLeaderboardVersion);
bool IsNewBestDamage(double currentDamage);
}  // namespace WorldBossCheckSystem

namespace WorldBossRewardSystem {
const WorldBossRewardInfo* GetReward(int ranking);  // nullptr for a place that pays nothing
// Pays for the season before. While the back end doesn't tell the player's place in that one, each visit asks
// again.
Routine SettleSeason();
}  // namespace WorldBossRewardSystem

namespace WorldBossDamageRecordLocalSaveSystem {
// Keeps a new best damage and sends it; tells whether it was one.
bool OnCompareToBestDamageSave(double currentDamage);
// Once the own place is known: the message about the best fight may have been lost.
void OnSendIfMissing();
}  // namespace WorldBossDamageRecordLocalSaveSystem

}  // namespace Tessera
