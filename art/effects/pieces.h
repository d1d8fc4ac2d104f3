// Pictures that effects are composed of. content/motion/effects.json sets how many an effect has and how they
// move. Screens show some of these pictures, too.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

// Each function paints around (0,0). The approximate sizes beside the functions are the radius, or half the
// width x half the height.
void PaintGlow(Sheet& sheet, QColor colour);          // 64: soft light
void PaintSpark(Sheet& sheet, QColor colour);         // 34: a twinkle of four rays
void PaintStreak(Sheet& sheet, QColor colour);        // 70 x 8: a speed line along x
void PaintRing(Sheet& sheet, QColor colour);          // 111: a pressure wave
void PaintGroundRing(Sheet& sheet, QColor colour);    // 106 x 42: a pressure wave on the ground
void PaintBurst(Sheet& sheet, QColor colour);         // 84: the jagged star of a hit
void PaintCircle(Sheet& sheet, QColor colour);        // 160 x 64: a magic circle on the ground
void PaintPillar(Sheet& sheet, QColor colour);        // 58 wide to each side, 430 up: a column of light
void PaintThrust(Sheet& sheet, QColor colour);        // 150 x 60: the air in front of a charge to the left
void PaintSmoke(Sheet& sheet, QColor colour);         // 46: one puff
void PaintChip(Sheet& sheet, QColor colour);          // 14: a splinter
void PaintConfetti(Sheet& sheet, QColor colour);      // 14 x 9
void PaintConfettiEdge(Sheet& sheet, QColor colour);  // 14 x 4: confetti seen from the side
void PaintRays(Sheet& sheet, QColor colour);          // 480: turning rays behind a prize

void PaintShadow(Sheet& sheet, QColor colour);  // 100 x 24
void PaintDanger(Sheet& sheet, QColor colour);  // 100 x 57: marks ground that is about to be hit

}  // namespace Tessera::Art
