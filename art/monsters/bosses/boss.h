// What the great enemies share: taller, toothier and meant to frighten.
#pragma once

#include "art/monsters/anatomy.h"

namespace Tessera::Art {

inline constexpr Shading kBulk{.09, .03, 5};
inline constexpr Shading kPart{.14, .05, 5};
inline constexpr Shading kTip{.2, .1, 4};

// A limb along an open path that narrows from `from` to `to` units; `left` and `right` choose a strip of it.
Path Tapered(const Path& spine, double from, double to, double left = -1, double right = 1);
// The same as one lit shape with a round end; side -1 mirrors it at the figure's middle.
void Limb(Sheet& sheet, const char* spine, double from, double to, QColor colour, double side = 1);
// Reptile eyes: an angry pair with slit pupils that burn.
void SlitEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris, QColor lid);

}  // namespace Tessera::Art
