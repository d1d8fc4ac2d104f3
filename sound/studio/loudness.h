// Loudness as broadcasters measure it (ITU-R BS.1770), and the tools that bring a sound into shape for the
// game.
#pragma once

#include "sound/studio/audio.h"

namespace Tessera::Sounds {

// The highest level of a finished sound, in decibels: -3 with room for what the encoder adds.
inline constexpr double kHighestPeak = -3.5;

// Loudness of a whole piece in LUFS; quiet passages do not count. -100 for silence.
double PieceLoudness(const Stereo& sound);

// Loudness of the loudest 0.4 seconds in LUFS: the measure for short effects.
double BurstLoudness(const Stereo& sound);

// Highest level between the samples, as a linear value.
double TruePeak(const Stereo& sound);

// Turns down every moment that would pass `ceiling` (linear). Transparent up to about 4 dB of reduction.
void Limit(Stereo& sound, double ceiling);

// A hand on the fader: brings passages closer to the average by the given share (0 leaves them, 1 levels
// them).
void Ride(Stereo& sound, double share);

// Evens out a mix a little: above `threshold` (dBFS) the level grows only 1 dB for every `ratio` dB.
void Glue(Stereo& sound, double threshold, double ratio);

// Cuts the silence around a sound: it must start with the button press, not after it.
void Trim(Stereo& sound);

// One line for the list of what was made: name, length, loudness and highest level.
std::string Measured(const std::string& name, const Stereo& sound, double loudness);

}  // namespace Tessera::Sounds
