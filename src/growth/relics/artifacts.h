// The player's relics. Each adds to one stat from its first copy on. Merging copies can raise the relic's
// level; they are spent even if the merge fails.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"
#include "growth/relics/artifact_table.h"

namespace Tessera {

namespace ItemArtifactSystem {
// Reports an unknown key and returns nullptr.
const ArtifactInfo* GetArtifactInfo(std::string_view artifactKey);
int GetArtifactLevel(std::string_view artifactKey);
// Also true if the key is unknown.
bool IsMaxLevel(std::string_view artifactKey);
// Whether all relics are at their highest level.
bool IsAllMax();
}  // namespace ItemArtifactSystem

namespace ItemArtifactMergeSystem {
double GetMergeChance(int artifactNextLevel);
enum class Outcome { Refused, Failed, Grown };
Missing MissingForMerge(std::string_view artifactKey);
// Tries to merge once. If that isn't possible, tells the player why and stops a held button.
Outcome OnMerge(std::string_view artifactKey);
}  // namespace ItemArtifactMergeSystem

// Exchanges the leftover copies of a relic at its highest level for diamonds.
namespace ItemArtifactRefundSystem {
int64_t GetRefundItemAmount(std::string_view artifactKey);  // in diamonds
// Exchanges all copies and returns the number of diamonds.
int64_t OnRefund(std::string_view artifactKey);
}  // namespace ItemArtifactRefundSystem

}  // namespace Tessera
