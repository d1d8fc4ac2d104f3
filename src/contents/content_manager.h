// What there is to play beside the main stage.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class ContentManager : public Singleton<ContentManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
