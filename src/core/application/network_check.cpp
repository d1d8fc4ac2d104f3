#include "core/application/network_check.h"

#include "engine/log.h"

namespace Tessera {

namespace {
constexpr int kErrorsBeforeTheEnd = 3;
}

void NetworkCheckSystem::OnCheckNetworkConnectedAndStop(bool isStart) {
  if (isStart) netErrorCount_ = kErrorsBeforeTheEnd - 1;
  if (IsNetworkConnected()) {
    netErrorCount_ = 0;
    return;
  }
  LogWarning("no network");
  ++netErrorCount_;
}

}  // namespace Tessera
