#include "stats/calculation_manager.h"

namespace Tessera {

void CalculationManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
