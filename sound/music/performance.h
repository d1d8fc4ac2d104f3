// Performs a score: players, seating, hall and mastering.
#pragma once

#include "sound/music/score.h"
#include "sound/studio/audio.h"
#include "sound/studio/sampler.h"

namespace Tessera::Sounds {

// A looping score comes back exactly as long as its bars, with its last echoes already under its first notes.
Stereo PerformScore(const Score& score, const Sampler& sampler);

}  // namespace Tessera::Sounds
