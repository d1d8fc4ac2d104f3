#include "companions/partner_manager.h"

namespace Tessera {

void PartnerManager::OnInit() { IsDone = true; }

}  // namespace Tessera
