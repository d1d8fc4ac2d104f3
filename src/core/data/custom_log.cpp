#include "core/data/custom_log.h"

#include "engine/log.h"

namespace Tessera::CustomLog {

void DevelopWarning(std::string_view msg) {
  LogWarning(msg);
}

void ErrorStop(std::string_view msg) {
  LogError(msg);
  if (Receiver) Receiver(std::string(msg));
}

}  // namespace Tessera::CustomLog
