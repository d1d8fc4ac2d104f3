// Leaderboards and the players on them.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

// Sends the stage reached to its leaderboard.
class StageMyRankingSaveSystem {
 public:
  void OnSaveWait() {}
};

class RankingManager : public Singleton<RankingManager> {
 public:
  bool IsDone = false;

  void OnInit();

  StageMyRankingSaveSystem StageMyRankingSaveSys;
};

}  // namespace Tessera
