// Where play asks for the player's ranking and reports the player's progress. The game has no rankings, so
// nothing is asked or sent.
#pragma once

namespace Tessera {

namespace StageMyRankingLoadSystem {
inline void OnLoadWait() {}
}  // namespace StageMyRankingLoadSystem

namespace StageMyRankingSaveSystem {
inline void OnSaveWait() {}
}  // namespace StageMyRankingSaveSystem

namespace RankingClassSaveSystem {
inline void OnSave() {}
}  // namespace RankingClassSaveSystem

namespace RankingLevelSaveSystem {
inline void OnSaveWait() {}
}  // namespace RankingLevelSaveSystem

}  // namespace Tessera
