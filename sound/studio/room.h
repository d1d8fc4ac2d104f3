// The rooms whose echo is added to the game's sounds.
#pragma once

#include "sound/studio/audio.h"

namespace Tessera::Sounds {

struct Room {
  double seconds = 1.4;     // until the echo has fallen by 60 dB
  double size = 1.0;        // 0.3 is a closet, 1 a hall
  double highCut = 6500.0;  // hertz; the walls absorb higher sounds
  double lowCut = 180.0;    // hertz; lower sounds get a weaker echo, which keeps the bass clear
  double delay = 0.012;     // seconds by which the whole echo is delayed
};

inline constexpr Room kHall{};
inline constexpr Room kChamber{.seconds = 0.45, .size = 0.45, .highCut = 8000, .lowCut = 220, .delay = 0.004};
inline constexpr Room kCavern{.seconds = 2.2, .size = 1.3, .highCut = 4500, .lowCut = 140, .delay = 0.02};

// Returns only the echo of `dry`. The echo ends when the room has fallen silent, so it is longer than `dry`.
Stereo EchoOf(const Stereo& dry, const Room& room);

}  // namespace Tessera::Sounds
