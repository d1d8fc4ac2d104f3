// Sends the player's progress to the leaderboards. Frequent changes are collected and sent as one. Failed
// requests aren't repeated here: except for arena points, the next report contains the whole value anyway.
#pragma once

namespace Tessera {

// Sends the highest stage to the board of all players and to that of the player's tier. When the player
// reaches the next tier, sends 0 to the old tier's board at once, which removes him from it.
namespace StageMyRankingSaveSystem {
void OnSaveWait();
}  // namespace StageMyRankingSaveSystem

namespace RankingInfiniteTowerSaveSystem {
void OnSaveWait();
}  // namespace RankingInfiniteTowerSaveSystem

namespace RankingLevelSaveSystem {
void OnSaveWait();
}  // namespace RankingLevelSaveSystem

namespace RankingClassSaveSystem {
void OnSave();
}  // namespace RankingClassSaveSystem

namespace RankingGeneralBossSaveSystem {
void OnSave();
}  // namespace RankingGeneralBossSaveSystem

namespace WorldBossRankingSaveSystem {
void OnSave(double damage);
}  // namespace WorldBossRankingSaveSystem

// Sends the battle power in whole units of BattlePowerRankingLimit. Sends nothing if the power isn't above
// one unit, or if their number is lower than the last one sent in this run.
namespace RankingBattlePowerSaveSystem {
void OnCheckAndSave();
}  // namespace RankingBattlePowerSaveSystem

// The arena's board adds up the points that it receives. Points are lost if their request fails.
namespace RankingArenaSaveSystem {
void OnSaveWait(int point);
bool IsSaveComplete();
// Adds the points to the player's loaded rank, so that screens show them at once.
void OnSetMyRankingPoint(int plusPoint);
}  // namespace RankingArenaSaveSystem

}  // namespace Tessera
