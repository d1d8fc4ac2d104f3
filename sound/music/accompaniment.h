// Chooses the pitches of an accompanying part. Its pattern contains no pitches, but signs that stand for the
// whole chord, for its fifth, for a step towards the next bass note and so on.
#pragma once

#include <vector>

#include "sound/music/score.h"

namespace Tessera::Sounds {

// Returns the pitches for one sign of a pattern at the beat `start`. `lastVoicing` holds the notes of the
// part's last chord: the next chord stays close to them, then replaces them. Throws std::runtime_error if the
// sign is unknown.
std::vector<int> StepPitches(const Score& score, const Part& part, char sign, double start,
                             std::vector<int>& lastVoicing);

}  // namespace Tessera::Sounds
