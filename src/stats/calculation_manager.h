// The game's formulas.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class CalculationManager : public Singleton<CalculationManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
