// The collection of materials, products and sets.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

class CollectionManager : public Singleton<CollectionManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }
};

}  // namespace Tessera
