// The only instance of each manager, created by the first call of GetInstance().
#pragma once

#include "engine/run_data.h"

namespace Tessera {

template <class T>
class Singleton {
 public:
  static T& GetInstance() { return RunData<T>(); }
};

}  // namespace Tessera
