// What comes out of a pool, by chance, and the same chances to be read. Drawing changes nothing: who draws
// pays and gives.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/screens/alert.h"

namespace Tessera {

// At the level that the pool has now.
namespace ItemGachaEquipSystem {
std::vector<std::string> GetGachaEquipItem(std::string_view gachaKey, int gachaCount);
}  // namespace ItemGachaEquipSystem

// Relics at their highest level aren't drawn any more.
namespace ItemGachaArtifactSystem {
std::vector<std::string> GetGachaArtifactItem(int gachaCount);  // empty when none is left
bool IsAllMaxLevel();
}  // namespace ItemGachaArtifactSystem

std::vector<std::string> DrawFromPool(std::string_view gachaKey, int gachaCount);
// Each grade and star, or each relic, with its chance, for the window that tells them.
Subject ChancesOf(std::string_view gachaKey);
// The same for any other pool: each grade of its things, by the name that `nameOf` gives it.
std::vector<ShownThing> ChancesOf(const std::vector<std::string>& keys, const std::vector<double>& weights,
                                  int (*gradeOf)(std::string_view key), std::string (*nameOf)(int grade));
// The chance of one weight among all, with three digits that count.
std::string InPercent(double weight, const std::vector<double>& weights);

}  // namespace Tessera
