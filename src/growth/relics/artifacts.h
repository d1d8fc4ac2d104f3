// The player's relics. Each adds to one stat from its first copy on and grows by merging further ones: a try
// costs them whether it succeeds or not.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/screens/button_needs.h"
#include "growth/relics/artifact_table.h"

namespace Tessera {

namespace ItemArtifactSystem {
// nullptr and a report for a key that is no relic.
const ArtifactInfo* GetArtifactInfo(std::string_view artifactKey);
int GetArtifactLevel(std::string_view artifactKey);
// Also true for a key that is no relic.
bool IsMaxLevel(std::string_view artifactKey);
// Whether none of them can grow any further.
bool IsAllMax();
}  // namespace ItemArtifactSystem

namespace ItemArtifactMergeSystem {
double GetMergeChance(int artifactNextLevel);
enum class Outcome { Refused, Failed, Grown };
Missing MissingForMerge(std::string_view artifactKey);
// One try. What speaks against it is told to the player, and a held button rests.
Outcome OnMerge(std::string_view artifactKey);
}  // namespace ItemArtifactMergeSystem

// Copies that a relic at its maximum has no use for.
namespace ItemArtifactRefundSystem {
int64_t GetRefundItemAmount(std::string_view artifactKey);  // in diamonds
// Exchanges them all; returns how many diamonds came.
int64_t OnRefund(std::string_view artifactKey);
}  // namespace ItemArtifactRefundSystem

}  // namespace Tessera
