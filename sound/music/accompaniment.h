// What an accompanying part plays where its pattern only says "the chord", "the fifth" or "lead on".
#pragma once

#include <vector>

#include "sound/music/score.h"

namespace Tessera::Sounds {

// The pitches of one step of a pattern at a moment of the score. `lastVoicing` is how the part laid out its
// last chord; it moves on from there. Throws std::runtime_error for a sign it doesn't know.
std::vector<int> StepPitches(const Score& score, const Part& part, char sign, double start,
                             std::vector<int>& lastVoicing);

}  // namespace Tessera::Sounds
