// Building blocks for banners and similar pictures. A banner is painted in pixels of the finished picture.
// Its text is on the left, so its main figures are right of x = 540.
#pragma once

#include "art/hero/figure.h"
#include "art/items/icon.h"
#include "art/maps/scenery.h"

namespace Tessera::Art {

inline constexpr double kBannerWidth = 960, kBannerHeight = 225;

// Position of a figure's feet, and its size in pixels per unit.
struct Place {
  Point ground;
  double size;
  double degrees = 0;
  bool isMirrored = false;
};

void Sky(Sheet& sheet, QColor top, QColor bottom);
// Darkens the left two thirds for white text. Figures that are painted later keep their full brightness.
void ShadeForText(Sheet& sheet, QColor colour);
// A hill, a wall or a floor from its outline.
void Land(Sheet& sheet, const char* points, QColor colour, double contrast = .7);
// A thick, opaque cloud with a lit side.
void Smoke(Sheet& sheet, Point at, double width, QColor colour);
// Small lights that float in an area.
void Motes(Sheet& sheet, QRectF area, int count, QColor colour, unsigned seed);
void Stars(Sheet& sheet, QRectF area, int count, unsigned seed);
// Beams that spread from a point between two angles, in degrees clockwise from the right.
void Beams(Sheet& sheet, Point from, double first, double last, int count, QColor colour);

// Most monsters look to the left, people and fairies to the right; a mirrored place turns them round.
void PutMonster(Sheet& sheet, const QString& name, const Place& place);
void PutFigure(Sheet& sheet, const Outfit& outfit, const QString& pose, const Place& place);
void PutFairy(Sheet& sheet, int which, const Place& place);
// The shadow under a figure that touches the ground.
void PutShadow(Sheet& sheet, Point ground, double width);

struct Thing {
  Drawing draw;
  Point middle;
  double size;  // pixels per 100 units of the icon space
  double degrees = 0;
};
void PutThings(Sheet& sheet, const std::vector<Thing>& things);

// Paints a battle effect around `at`. `width` and `height` are factors on its size.
void PutEffect(Sheet& sheet, const std::function<void(Sheet&)>& paint, Point at, double width, double height);

}  // namespace Tessera::Art
