// Leaderboards and the players on them.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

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

  StageMyRankingSaveSystem StageMyRankingSaveSys;
  RankingLevelSaveSystem LevelSaveSys;
};

}  // namespace Tessera
