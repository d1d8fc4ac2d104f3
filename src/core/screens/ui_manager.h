// Owns every screen of the game and the tools that screens share.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class UIManager : public Singleton<UIManager> {
 public:
  bool IsDone = false;

  void OnInit();
};

}  // namespace Tessera
