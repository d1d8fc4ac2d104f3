#include "account/server_manager.h"

#include "core/data/custom_log.h"
#include "engine/engine.h"

namespace Tessera {

void ServerManager::OnInit() {
  CustomLog::Receiver = [](const std::string& msg) {
    if (Engine::IsRunning()) GetInstance().EventLogSys.OnErrorLog(msg);
  };
}

}  // namespace Tessera
