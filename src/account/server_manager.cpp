#include "account/server_manager.h"

#include "core/data/custom_log.h"

namespace Tessera {

void ServerManager::OnInit() {
  CustomLog::Receiver = [](const std::string& msg) {
    if (CheckInstance()) GetInstance().EventLogSys.OnErrorLog(msg);
  };
}

}  // namespace Tessera
