// Affine transformations: turn, stretch and shift a picture in one step.
#pragma once

#include <cmath>
#include <numbers>

#include "engine/vec2.h"

namespace Tessera {

// x' = xx * x + xy * y + dx, y' = yx * x + yy * y + dy. In a * b, b is applied first.
struct Affine {
  double xx = 1, xy = 0, dx = 0;
  double yx = 0, yy = 1, dy = 0;

  static Affine Shift(Vec2 way) { return {1, 0, way.x, 0, 1, way.y}; }
  static Affine Stretch(Vec2 factors) { return {factors.x, 0, 0, 0, factors.y, 0}; }
  // Tilts a standing picture to the right. Points on the ground (y = 0) stay in place.
  static Affine Lean(double degrees) { return {1, -std::tan(degrees * std::numbers::pi / 180), 0, 0, 1, 0}; }
  // Turns clockwise on the canvas.
  static Affine Turn(double degrees) {
    const double angle = degrees * std::numbers::pi / 180, c = std::cos(angle), s = std::sin(angle);
    return {c, -s, 0, s, c, 0};
  }

  Vec2 operator()(Vec2 point) const {
    return {xx * point.x + xy * point.y + dx, yx * point.x + yy * point.y + dy};
  }
  friend Affine operator*(const Affine& a, const Affine& b) {
    return {a.xx * b.xx + a.xy * b.yx, a.xx * b.xy + a.xy * b.yy, a.xx * b.dx + a.xy * b.dy + a.dx,
            a.yx * b.xx + a.yy * b.yx, a.yx * b.xy + a.yy * b.yy, a.yx * b.dx + a.yy * b.dy + a.dy};
  }
};

}  // namespace Tessera
