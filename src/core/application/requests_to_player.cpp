#include "core/application/requests_to_player.h"

namespace Tessera {

void GoogleReviewSystem::OnShowReviewPopup() {}
void SystemGDPRAgreeSystem::OnFirstCheck() {}

}  // namespace Tessera
