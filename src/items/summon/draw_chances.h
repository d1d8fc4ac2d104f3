// Draws random items from the summon pools, and lists the chances for the player. Drawing only returns the
// items: callers take the price and add the items to the inventory.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/alert.h"

namespace Tessera {

// Draws with the chances of the pool's current level.
namespace ItemGachaEquipSystem {
std::vector<std::string> GetGachaEquipItem(std::string_view gachaKey, int gachaCount);
bool IsDrawable(std::string_view itemKey);  // false for grade 7, which only merges give
}  // namespace ItemGachaEquipSystem

// Relics at their highest level aren't summoned any more.
namespace ItemGachaArtifactSystem {
std::vector<std::string> GetGachaArtifactItem(int gachaCount);  // empty if no relic is left
bool IsAllMaxLevel();
}  // namespace ItemGachaArtifactSystem

std::vector<std::string> DrawFromPool(std::string_view gachaKey, int gachaCount);
// Returns the chances of a pool, for the window that lists them. For relics, lists each relic that can be
// summoned. For gear, lists each grade and each number of stars.
Subject ChancesOf(std::string_view gachaKey);
// Returns the chance of each grade in a list of items. Entry i of `weights` belongs to item i. `nameOf` names
// a grade.
std::vector<PopupItem> ChancesOf(const std::vector<std::string>& keys, const std::vector<double>& weights,
                                 int (*gradeOf)(std::string_view key), std::string (*nameOf)(int grade));
// Returns a weight's share of all weights in percent, with three significant digits but at most four
// decimals.
std::string InPercent(double weight, const std::vector<double>& weights);

}  // namespace Tessera
