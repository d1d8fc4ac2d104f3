#include "companions/pet_fairy_manager.h"

namespace Tessera {

void PetFairyManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
