// The summoning of partners.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PetSummonManager : public Singleton<PetSummonManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
