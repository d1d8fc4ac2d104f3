// One-time rewards for the levels of a summon pool.
#pragma once

#include <string_view>

namespace Tessera {

// `gachaLevelRewardKey` is the key of a reward in ItemGachaSTO::LevelRewardInfoDic.
namespace ItemGachaLevelRewardSystem {
bool IsLevelPass(std::string_view gachaLevelRewardKey);
bool IsAlreadyClaimed(std::string_view gachaLevelRewardKey);
// Shows a notice if the level isn't reached yet.
void OnClaim(std::string_view gachaLevelRewardKey);
}  // namespace ItemGachaLevelRewardSystem

}  // namespace Tessera
