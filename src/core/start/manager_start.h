// The features' managers in the order in which the start creates them. A manager may look for those before
// it.
#pragma once

#include <span>
#include <string_view>

namespace Tessera {

struct ManagerStart {
  std::string_view name;
  void (*init)();
  bool (*isDone)();
  double gauge = 0;  // where the loading gauge goes before this manager; 0 leaves it
};

std::span<const ManagerStart> FeatureManagers();

}  // namespace Tessera
