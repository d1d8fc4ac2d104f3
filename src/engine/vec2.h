// Points and sizes in the plane, and colours. In the world, y grows upwards; on the canvas, downwards.
#pragma once

#include <cmath>

namespace Tessera {

struct Vec2 {
  double x = 0;
  double y = 0;

  friend Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
  friend Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
  friend Vec2 operator*(Vec2 a, double factor) { return {a.x * factor, a.y * factor}; }
  friend bool operator==(Vec2, Vec2) = default;

  double Length() const { return std::sqrt(x * x + y * y); }
};

inline double Distance(Vec2 a, Vec2 b) {
  return (a - b).Length();
}

struct Colour {
  float red = 1, green = 1, blue = 1, alpha = 1;
  friend bool operator==(Colour, Colour) = default;
};

}  // namespace Tessera
