// The managers that equip themselves before play, in the order of the start. A manager may look for those
// before it.
#pragma once

#include <span>

namespace Tessera {

struct ManagerStart {
  void (*init)();
  double gauge = 0;  // where the loading gauge goes before this manager; 0 leaves it
};

std::span<const ManagerStart> FeatureManagers();

}  // namespace Tessera
