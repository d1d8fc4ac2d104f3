// The leagues of the stage ranking: B, A and S.
#pragma once

#include <string>

namespace Tessera {

namespace StageTierSystem {
int GetTierLevel(int stageLevel);
// Empty for a tier that isn't 1 to 3.
std::string GetTierIcon(int tierLevel);
std::string GetRankingTierName(int tier);
}  // namespace StageTierSystem

namespace StageTierCheckSystem {
bool IsNewTier(int stageLevel);
}  // namespace StageTierCheckSystem

namespace StageTierUpgradeSystem {
void OnTierUpgrade(int stageLevel);
}  // namespace StageTierUpgradeSystem

}  // namespace Tessera
