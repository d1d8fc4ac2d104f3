#include "social/mailbox.h"

namespace Tessera {

void PostboxLocalSystem::OnInitScene() {}
void PostboxLocalSystem::OnAddPackageItemToPost(const std::string&, const std::string&, int) {}

void PostboxPushSystem::OnOverSizeClearPushClaimList() {}
void PostboxPushSystem::OnLoadPushToLocalPostbox() {}

}  // namespace Tessera
