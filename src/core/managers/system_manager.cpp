#include "core/managers/system_manager.h"

#include "account/save_load_manager.h"

namespace Tessera {

void SystemManager::OnInit() {
  StringFilterSys.SetFilterList();
  isDone = true;
}

void SystemManager::OnInitScene() {
  SaveLoadManager::GetInstance().ClientSaveSys.OnInitScene();
  PostboxLocalSys.OnInitScene();
}

}  // namespace Tessera
