// Leaderboards and the players on them.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class RankingManager : public Singleton<RankingManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
