// What the game tells the boards of the player's progress. Steps that follow quickly on one another go as one
// report. One that fails is made good by the next; of a boss's best damage there is none before a better one.
#pragma once

namespace Tessera {

// The highest stage, on the board of all players and on that of the player's tier. Who rises into the next
// tier leaves the old board at once.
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

// Of players above the power from which the board counts, and only while it doesn't fall.
namespace RankingBattlePowerSaveSystem {
void OnCheckAndSave();
}  // namespace RankingBattlePowerSaveSystem

// The arena's board adds up what it gets. A report that fails is lost.
namespace RankingArenaSaveSystem {
void OnSaveWait(int point);
bool IsSaveComplete();
// The same on the place that is known here, so that screens show it at once.
void OnSetMyRankingPoint(int plusPoint);
}  // namespace RankingArenaSaveSystem

}  // namespace Tessera
