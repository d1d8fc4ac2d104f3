// Common parts of the bosses, which are larger and more frightening than other monsters.
#pragma once

#include "art/monsters/anatomy.h"

namespace Tessera::Art {

inline constexpr Shading kBulk{.09, .03, 5};
inline constexpr Shading kPart{.14, .05, 5};
inline constexpr Shading kTip{.2, .1, 4};

// The outline of a limb along an open path. Its width changes from `from` to `to`. `left` and `right` cut out
// a lengthwise strip: -1 and 1 are the edges of the limb.
Path Tapered(const Path& spine, double from, double to, double left = -1, double right = 1);
// A limb as one lit shape with a round end; side -1 mirrors it at the figure's middle.
void Limb(Sheet& sheet, const char* spine, double from, double to, QColor colour, double side = 1);
// An angry pair of glowing eyes with slit pupils.
void SlitEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris, QColor lid);

}  // namespace Tessera::Art
