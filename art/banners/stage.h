// The stage of the wide pictures behind a title and two lines of text. Scenes are painted in pixels of the
// finished picture: their story happens right of x = 540, further left stands the text.
#pragma once

#include "art/hero/figure.h"
#include "art/items/icon.h"
#include "art/maps/scenery.h"

namespace Tessera::Art {

inline constexpr double kBannerWidth = 960, kBannerHeight = 225;

// Where somebody stands, and how many pixels a unit of him takes.
struct Place {
  Point ground;
  double size;
  double degrees = 0;
  bool isMirrored = false;
};

void Sky(Sheet& sheet, QColor top, QColor bottom);
// Calms the left half for white letters. Whoever is painted later keeps his full light.
void ShadeForText(Sheet& sheet, QColor colour);
// A hill, a wall or a floor from its outline.
void Land(Sheet& sheet, const char* points, QColor colour, double contrast = .7);
// A thick cloud of that width with a lit side, in front of which nothing shows.
void Smoke(Sheet& sheet, Point at, double width, QColor colour);
// Small lights in the air of an area.
void Motes(Sheet& sheet, QRectF area, int count, QColor colour, unsigned seed);
void Stars(Sheet& sheet, QRectF area, int count, unsigned seed);
// Beams that spread from a point above or below between two angles, clockwise from the right.
void Beams(Sheet& sheet, Point from, double first, double last, int count, QColor colour);

void PutMonster(Sheet& sheet, const QString& name, const Place& place);
// Monsters look left, people and fairies right.
void PutFigure(Sheet& sheet, const Outfit& outfit, const QString& pose, const Place& place);
void PutFairy(Sheet& sheet, int which, const Place& place);
// What lies under anybody who touches the ground.
void PutShadow(Sheet& sheet, Point ground, double width);

struct Thing {
  Drawing draw;
  Point middle;
  double size;  // pixels that the icon space takes
  double degrees = 0;
};
void PutThings(Sheet& sheet, const std::vector<Thing>& things);

// An effect of the battle, painted around its own (0,0).
void PutEffect(Sheet& sheet, const std::function<void(Sheet&)>& paint, Point at, double width, double height);

}  // namespace Tessera::Art
