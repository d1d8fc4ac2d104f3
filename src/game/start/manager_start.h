// The features' managers, in the order in which the start initialises them. Each may use the ones before it.
#pragma once

#include <span>

namespace Tessera {

struct ManagerStart {
  void (*init)();
  double gauge = 0;  // progress to show before this manager starts; 0 changes nothing
};

std::span<const ManagerStart> FeatureManagers();

}  // namespace Tessera
