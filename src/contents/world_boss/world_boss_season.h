// The weekly season of the world boss. Its number is the version of his leaderboard. Players are ranked by
// their best damage. A player gets the reward for his final rank by mail when he first opens the boss's
// screen in the next season. Later it is lost.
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
double GetFullTime(const WorldBossInfo& info);  // length of a season without the break, in seconds
}  // namespace WorldBossSeasonTimeSystem

inline constexpr RankingListLoad WorldBossRankingLoadSystem(LeaderboardEnum::WorldBoss, 20);
inline constexpr MyRankingLoad WorldBossMyRankingLoadSystem(LeaderboardEnum::WorldBoss);

namespace WorldBossLocalRecordSystem {
WorldBossLocalRecordData& GetRecord();
int GetSeasonNo();  // -1 until the player's first season begins
void OnSetNewSeasonDataToLocal(int leaderboardVersion);
void OnBeginSeason();  // switches to the leaderboard's season, if that is known
}  // namespace WorldBossLocalRecordSystem

namespace WorldBossCheckSystem {
bool IsSeasonOut();    // whether it is the break between two seasons
bool IsSeasonKnown();  // whether the leaderboard was loaded after the previous season ended
// False if nothing has been loaded from the leaderboard yet.
bool IsDifferentSeasonVersionByLocalRecord();
bool IsPrevSeasonPlayer(int prevSeasonNo);
// Also true if the player has no record of that season.
bool IsClaimLastSeasonReward(int prevLeaderboardVersion);
bool IsNewBestDamage(double currentDamage);
}  // namespace WorldBossCheckSystem

namespace WorldBossRewardSystem {
const WorldBossRewardInfo* GetReward(int ranking);  // nullptr if there is no reward for this rank
// Sends the reward for the previous season, unless it was already sent. If the back end doesn't return the
// player's rank, the next visit asks again.
Routine SettleSeason();
}  // namespace WorldBossRewardSystem

namespace WorldBossDamageRecordLocalSaveSystem {
// If the damage is a new best, saves it, sends it to the leaderboard and returns true.
bool OnCompareToBestDamageSave(double currentDamage);
// Sends the best damage again if the leaderboard has a lower one, because the first request may have failed.
// Call this after the player's rank has been loaded.
void OnSendIfMissing();
}  // namespace WorldBossDamageRecordLocalSaveSystem

}  // namespace Tessera
