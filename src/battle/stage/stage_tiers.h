// The leagues of the stage ranking: B, A and S.
#pragma once

#include <string>

namespace Tessera {

class StageTierSystem {
 public:
  int GetTierLevel(int stageLevel) const;
  // Empty for a tier that isn't 1 to 3.
  std::string GetTierIcon(int tierLevel) const;
  std::string GetRankingTierName(int tier) const;
};

class StageTierCheckSystem {
 public:
  bool IsNewTier(int stageLevel) const;
};

class StageTierUpgradeSystem {
 public:
  void OnTierUpgrade(int stageLevel);
};

}  // namespace Tessera
