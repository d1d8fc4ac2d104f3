// Characters who fight beside the hero.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PartnerManager : public Singleton<PartnerManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
