// Common parts of the maps of whole countries: land seen from above, slightly tilted, as in a storybook.
#pragma once

#include <vector>

#include "art/maps/scenery.h"

namespace Tessera::Art {

// Things that stand on the land. They are painted from the top of the map to its lower edge, so that near
// things cover far ones in whatever order they were placed.
class StandingThings {
 public:
  using Painter = std::function<void(Sheet& sheet, Point at)>;

  void Place(Point at, Painter paint);
  // Fills an area with things at least `distance` apart; vertically, two thirds of that are enough.
  void Fill(const Path& area, double distance, unsigned seed, const Painter& paint);
  void Paint(Sheet& sheet);

 private:
  struct Thing {
    Point at;
    Painter paint;
  };
  std::vector<Thing> things_;
};

// The outline of `path` with small bays and headlands, up to `depth` deep.
Path Rugged(const Path& path, double depth, unsigned seed);
// A strip of `width` along an open line, for example to keep trees off a road.
Path Strip(const Path& line, double width);

// Shallow water and broken foam around a coast.
void Surf(Sheet& sheet, const Path& coast, QColor shallow, QColor foam);
// The steep front of land that is `height` higher than the ground in front of it.
void Cliff(Sheet& sheet, const Path& land, double height, QColor stone, unsigned seed);
void Track(Sheet& sheet, const Path& line, double width, QColor ground, QColor edge);
void River(Sheet& sheet, const Path& line, double width, QColor water, QColor bank);
// Adds a bridge wherever the road crosses the river.
void Bridges(Sheet& sheet, const Path& road, const Path& river, double width, double span, QColor wood);

// The shadow of a thing in the light from the top left.
void Shade(Sheet& sheet, Point at, double width, double alpha = .28);
// Small figures that stay clear at 40 to 160 pixels; at size 1 a tree is 70 high, a mountain 150.
void SmallTree(Sheet& sheet, Point at, double size, QColor leaves, QColor bark);
void Mountain(Sheet& sheet, Point at, double size, QColor rock, QColor cap, unsigned seed);
void Cottage(Sheet& sheet, Point at, double size, QColor wall, QColor roof);

}  // namespace Tessera::Art
