// What a pool of the summons pays once for each of its levels.
#pragma once

#include <string_view>

namespace Tessera {

// Rewards go by their keys in the table.
namespace ItemGachaLevelRewardSystem {
bool IsLevelPass(std::string_view gachaLevelRewardKey);
bool IsAlreadyClaimed(std::string_view gachaLevelRewardKey);
// Says what is missing when the level isn't reached.
void OnClaim(std::string_view gachaLevelRewardKey);
}  // namespace ItemGachaLevelRewardSystem

}  // namespace Tessera
