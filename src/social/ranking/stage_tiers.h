// The tiers of the stage ranking: B, A and S.
#pragma once

#include <string>

namespace Tessera {

namespace StageTierSystem {
int GetTierLevel(int stageLevel);
// The next two functions return an empty text if the tier isn't 1, 2 or 3.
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
