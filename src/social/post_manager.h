// The mail box.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class PostManager : public Singleton<PostManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
