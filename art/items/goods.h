// The long tail: what monsters leave behind, what is worked into other things, what festivals bring, relics
// and crafted keepsakes. Each list is drawn by number, starting at 0.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

// 25 trophies. `worth` 0: one piece; 1: a pair, darker and larger; 2: mounted in gold and glowing.
inline constexpr int kTrophies = 25;
void DrawTrophyOf(const Pen& pen, int creature, int worth);

inline constexpr int kWorkingMaterials = 15;
void DrawWorkingMaterial(const Pen& pen, int which);

inline constexpr int kFestivalThings = 26;
void DrawFestivalThing(const Pen& pen, int which);

inline constexpr int kArtifacts = 9;
void DrawArtifact(const Pen& pen, int which);

inline constexpr int kKeepsakes = 7;
void DrawKeepsake(const Pen& pen, int which);

}  // namespace Tessera::Art
