// Counts what the player does and what it is worth.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class QuestManager : public Singleton<QuestManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
