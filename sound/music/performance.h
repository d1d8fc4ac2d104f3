// Turns a score into sound: instruments, their positions, the hall's echo and mastering.
#pragma once

#include "sound/music/score.h"
#include "sound/studio/audio.h"
#include "sound/studio/sampler.h"

namespace Tessera::Sounds {

// If the score loops, the sound is exactly as long as the score's bars, and its start also contains the last
// bar's echo.
Stereo PerformScore(const Score& score, const Sampler& sampler);

}  // namespace Tessera::Sounds
