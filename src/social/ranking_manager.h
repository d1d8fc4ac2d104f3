// Leaderboards and the players on them.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// Fetches the player's own place among the stages reached.
class StageMyRankingLoadSystem {
 public:
  void OnLoadWait() {}
};

// Sends the stage reached to its leaderboard.
class StageMyRankingSaveSystem {
 public:
  void OnSaveWait() {}
};

// Sends the player's level to its leaderboard.
class RankingLevelSaveSystem {
 public:
  void OnSaveWait() {}
};

class RankingManager : public Singleton<RankingManager> {
 public:
  bool IsDone = false;

  void OnInit();

  StageMyRankingLoadSystem StageMyRankingLoadSys;
  StageMyRankingSaveSystem StageMyRankingSaveSys;
  RankingLevelSaveSystem LevelSaveSys;
};

}  // namespace Tessera
