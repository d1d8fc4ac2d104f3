// Loudness as broadcasters measure it (ITU-R BS.1770), and the tools that bring a sound into shape for the
// game.
#pragma once

#include "sound/studio/audio.h"

namespace Tessera::Sounds {

// Highest level of a sound before it is encoded, in decibels. The encoder adds a little, and the finished
// file should stay below -3.
inline constexpr double kHighestPeak = -3.5;

// Loudness of a whole piece in LUFS, without its quiet passages. -100 for silence.
double PieceLoudness(const Stereo& sound);

// Loudness of the loudest 0.4 seconds in LUFS: the measure for effects, and for music that doesn't loop.
double BurstLoudness(const Stereo& sound);

// Highest level of the sound, including the levels between its samples, as a linear value.
double TruePeak(const Stereo& sound);

// Turns down the moments that would exceed `ceiling`, a linear level.
void Limit(Stereo& sound, double ceiling);

// Brings the loudness of passages closer to the average: with a `share` of 0 they stay as they are, with 1
// they become equal. Changes them by 6 dB at most.
void Ride(Stereo& sound, double share);

// Compresses a mix a little: above `threshold` (dBFS), the level grows by only 1 dB for every `ratio` dB.
void Glue(Stereo& sound, double threshold, double ratio);

// Cuts the silence before and after a sound, so that it is heard as soon as it is played. Fades its ends.
void Trim(Stereo& sound);

// Returns a line of text about a sound: name, length, loudness and highest level.
std::string Measured(const std::string& name, const Stereo& sound, double loudness);

}  // namespace Tessera::Sounds
