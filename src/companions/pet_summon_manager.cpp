#include "companions/pet_summon_manager.h"

namespace Tessera {

void PetSummonManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
