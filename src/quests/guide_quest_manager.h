// The chain of quests that leads a new player through the game.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class GuideQuestManager : public Singleton<GuideQuestManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
