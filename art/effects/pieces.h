// Small things that effects are composed of. Most come in several colours; what moves and how many of them
// stands in content/motion/effects.json.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// Each painter paints around (0,0) and keeps within the radius named.
void PaintGlow(Sheet& sheet, QColor colour);          // 64: soft light
void PaintSpark(Sheet& sheet, QColor colour);         // 34: a twinkle of four rays
void PaintStreak(Sheet& sheet, QColor colour);        // 70 x 8: a line of speed along x
void PaintRing(Sheet& sheet, QColor colour);          // 116: a pressure wave
void PaintGroundRing(Sheet& sheet, QColor colour);    // 116 x 44: the same, lying on the ground
void PaintBurst(Sheet& sheet, QColor colour);         // 84: the jagged star of a hit
void PaintCircle(Sheet& sheet, QColor colour);        // 168 x 64: a magic circle on the ground
void PaintPillar(Sheet& sheet, QColor colour);        // 60 wide, 440 up from (0,0): a column of light
void PaintThrust(Sheet& sheet, QColor colour);        // 150 x 60: the air in front of a charge to the left
void PaintSmoke(Sheet& sheet, QColor colour);         // 46: one puff
void PaintChip(Sheet& sheet, QColor colour);          // 16: a splinter
void PaintConfetti(Sheet& sheet, QColor colour);      // 16 x 10
void PaintConfettiEdge(Sheet& sheet, QColor colour);  // the same, seen from the side
void PaintRays(Sheet& sheet, QColor colour);          // 480: turning rays behind a prize

void PaintShadow(Sheet& sheet, QColor colour);  // 100 x 24
void PaintDanger(Sheet& sheet, QColor colour);  // 110 x 62: ground that will be struck

}  // namespace Tessera::Art
