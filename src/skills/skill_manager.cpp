#include "skills/skill_manager.h"

namespace Tessera {

void SkillManager::OnInit() {
  IsDone = true;
}

}  // namespace Tessera
