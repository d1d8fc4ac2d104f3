#include "account/push.h"

namespace Tessera {

void PushSystem::OnPushAgree() {}
void PushSystem::OnPushDisagree() {}
bool PushSystem::IsPushAgree() const {
  return false;
}

}  // namespace Tessera
