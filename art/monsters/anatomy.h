// Common parts of monsters: angry eyes, fanged mouths, and the additions that distinguish monsters with the
// same silhouette. Monsters stand on (0,0) and look to the left.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// The four colours of a monster. `second` is for secondary parts, such as wings or a stem, `accent` for
// details.
struct Look {
  QColor main, second, accent, eye;
};

inline constexpr Shading kMass{.10, .04, 3.5};
inline constexpr Shading kLimb{.14, .06, 3.5};
// Not inline: other headers define a kSmall, too, and the linker would use only one of them in all files.
constexpr Shading kSmall{.22, .10, 2.2};
inline const QColor kBone{"#fff0cf"};
inline const QColor kMaw{"#4a1034"};

// Two eyes whose brows fall towards the nose between them. The right eye is nearer, so it is slightly larger.
void AngryEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris, QColor lid);
// A pair of glowing slits, for example in a face of stone.
void GlowingEyes(Sheet& sheet, Point left, Point right, double radius, QColor glow);
// The wide, bright eyes of the hero's own companions, who look to the right.
void FriendlyEyes(Sheet& sheet, Point left, Point right, double radius, QColor iris);
// A small open mouth with a tongue and two fangs.
void FangedMouth(Sheet& sheet, Point centre, double scale = 1);
// A wide mouth full of teeth, `width` by `height`, its corners raised into a grin.
void ToothedMaw(Sheet& sheet, Point centre, double width, double height, int teeth);

// Claws in a row, in the colour of bone. They point down.
void Claws(Sheet& sheet, Point first, Point step, int count, double scale = 1);
// A limb drawn as a thick line with a contour, along an open path.
void Tendril(Sheet& sheet, const Path& path, QColor colour, double width);
// A bat's wing spreading to the right from its shoulder; side -1 spreads it to the left.
void BatWing(Sheet& sheet, Point shoulder, double side, double scale, QColor skin, QColor bone);
void Leaf(Sheet& sheet, Point stem, double degrees, double scale, QColor colour, double side = 1);
void Horns(Sheet& sheet, Point centre, double apart, double scale, QColor colour);
void Crown(Sheet& sheet, Point base, double scale, QColor gem);
void Flame(Sheet& sheet, Point base, double scale, QColor outer);

enum class Addition {
  None,
  Leaves,
  Horns,
  Crown,
  Spikes,
  Wings,
  Flame,
  Crystals,
  Blossom,
  Halo,
  Feather,
  Bow,
  Helmet,
  Antlers,
  WitchHat,
};

// Places of the additions on a figure: the top of its head or shell, and the shoulders from which wings grow.
struct Anchors {
  Point head;
  double size = 1;
  Point shoulders;
};

void DrawAdditionBehind(Sheet& sheet, Addition addition, const Anchors& anchors, const Look& look);
void DrawAdditionInFront(Sheet& sheet, Addition addition, const Anchors& anchors, const Look& look);

}  // namespace Tessera::Art
