// How units are dressed.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class SkinManager : public Singleton<SkinManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
