// Icons of items that come in many kinds, such as trophies and relics. Each function takes the number of the
// kind, which starts at 0.
#pragma once

#include "art/items/icon.h"

namespace Tessera::Art {

// 25 trophies. `worth` 0: one piece; 1: a small, dark piece behind a larger one; 2: mounted in gold and
// glowing.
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
