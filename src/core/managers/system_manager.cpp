#include "core/managers/system_manager.h"

#include "account/save_load_manager.h"
#include "social/mailbox.h"

namespace Tessera {

void SystemManager::OnInit() {
  StringFilterSys.SetFilterList();
}

void SystemManager::OnInitScene() {
  SaveLoadManager::GetInstance().ClientSaveSys.OnInitScene();
  PostboxLocalSystem::OnInitScene();
}

}  // namespace Tessera
