// The one instance of each manager, made by the first call that asks for it.
#pragma once

#include "engine/run_data.h"

namespace Tessera {

template <class T>
class Singleton {
 public:
  static T& GetInstance() { return RunData<T>(); }
};

}  // namespace Tessera
