#pragma once

#include <string>
#include <vector>

#include "sound/music/score.h"

namespace Tessera::Sounds {

// What a proof-reader would notice: the range of each melody, and long notes that rub against the harmony.
std::vector<std::string> ReviewScore(const Score& score);

}  // namespace Tessera::Sounds
