// Where play asks for the player's ranking and reports the player's progress. The game has no rankings, so
// nothing is asked or sent.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class StageMyRankingLoadSystem {
 public:
  void OnLoadWait() {}
};

class StageMyRankingSaveSystem {
 public:
  void OnSaveWait() {}
};

class RankingLevelSaveSystem {
 public:
  void OnSaveWait() {}
};

class RankingManager : public Singleton<RankingManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  StageMyRankingLoadSystem StageMyRankingLoadSys;
  StageMyRankingSaveSystem StageMyRankingSaveSys;
  RankingLevelSaveSystem LevelSaveSys;
};

}  // namespace Tessera
