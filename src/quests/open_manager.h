// Features that open as the player advances.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class OpenManager : public Singleton<OpenManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
