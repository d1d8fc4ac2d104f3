#pragma once

#include <string>
#include <vector>

#include "sound/music/score.h"

namespace Tessera::Sounds {

// Returns remarks on the melodies of a score: their range, and how well they fit the chords.
std::vector<std::string> ReviewScore(const Score& score);

}  // namespace Tessera::Sounds
