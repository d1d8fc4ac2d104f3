// Active and passive skills and their presets.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class SkillManager : public Singleton<SkillManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
