// Other players' characters who come to help.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class HelperManager : public Singleton<HelperManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
