// The building blocks of the sound effects: curves, oscillators, noise, struck and plucked bodies, filters.
// The sounds are rendered when the game is built, so simple code matters more than speed.
#pragma once

#include <functional>
#include <initializer_list>
#include <utility>

#include "sound/studio/audio.h"

namespace Tessera::Sounds {

// A value over time: a level, a pitch in hertz, a filter frequency. Called with the seconds since the start.
using Curve = std::function<double(double seconds)>;

Curve Constant(double value);

// Straight lines through {seconds, value} points.
Curve Line(std::initializer_list<std::pair<double, double>> points);

// Moves evenly in pitch: equal times change the value by equal factors. Both values must be above zero.
Curve Glide(double from, double to, double seconds);

// The level of something struck: rises within `attack`, then halves ten times within `decay`.
Curve Strike(double attack, double decay);

// The level of something that passes by: grows until `peak`, then falls to silence at `end`.
Curve Pass(double peak, double end);

Curve operator*(Curve a, Curve b);
Curve operator*(Curve a, double factor);

// A curve that wavers by `depth` (0.01 = one per cent) at `hertz`.
Curve Waver(Curve base, double hertz, double depth);

enum class Wave { Sine, Triangle, Saw, Square };

Mono Tone(double seconds, Wave wave, const Curve& hertz, const Curve& level);

// Frequency modulation: a second sine, at `ratio` times the pitch, shifts the phase of the first. Whole
// ratios sound like instruments, fractional ones like bells and metal. A higher `index` sounds brighter.
Mono FrequencyModulated(double seconds, const Curve& hertz, double ratio, const Curve& index,
                        const Curve& level);

Mono Noise(double seconds, const Curve& level, Dice& dice);

// Random sparse clicks, `perSecond` of them on average: crackle, gravel, sparks.
Mono Crackle(double seconds, const Curve& perSecond, const Curve& level, Dice& dice);

// A plucked string (Karplus-Strong). `softness` from 0 (wire) to 1 (felt).
Mono Pluck(double seconds, double hertz, double decay, double softness, Dice& dice);

// One resonance of a struck body: its frequency relative to the pitch of the body, its level, and about how
// many seconds it lasts.
struct Mode {
  double ratio, level, decay;
};

using Body = std::vector<Mode>;

extern const Body kSteelBlade, kThinBlade, kShieldPlate, kWoodBlock, kGlassCup, kCoinEdge, kSmallBell,
    kStoneSlab;

// A body struck once. `size` stretches every decay; the dice detune the modes a little.
Mono Struck(double seconds, const Body& body, double hertz, double size, Dice& dice);

enum class Filter { LowPass, HighPass, BandPass };

// A filter whose frequency may change over time. `focus` is the resonance: 0.7 is neutral, and at 8 the
// filter whistles.
Mono Filtered(Mono input, Filter kind, const Curve& hertz, double focus = 0.7);

// Distorts the wave softly towards a square. An `amount` of 2 sounds warm, 10 sounds dirty.
Mono Distorted(Mono input, double amount);

// Air rushing past: noise through a band-pass filter whose frequency follows `hertz`.
Mono Whoosh(double seconds, const Curve& hertz, double focus, const Curve& level, Dice& dice);

// A deep blow whose pitch moves from `high` to `low` hertz. Its overtones make it audible on phone speakers,
// which hardly reproduce anything below 300 hertz.
Mono Thump(double high, double low, double seconds);

}  // namespace Tessera::Sounds
