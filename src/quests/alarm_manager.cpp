#include "quests/alarm_manager.h"

namespace Tessera {

void AlarmManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
