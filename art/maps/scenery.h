// Common parts of landscapes. Scenery has no dark contour, less contrast than the figures, and gets paler
// with distance. This keeps a crowded fight readable.
#pragma once

#include "art/recipe.h"

namespace Tessera::Art {

inline constexpr double kMapWidth = 1080;
inline constexpr double kMapHeight = 1920;
// The area of a landscape. It is wider than the canvas, because the camera can follow the hero to the side.
inline const QRectF kLand(-210, 0, kMapWidth + 420, kMapHeight);
// y at which the ground begins. The fight takes place between about y 700 and 1400.
inline constexpr double kHorizon = 640;

// The colours of one map, far things first.
struct Palette {
  QColor skyTop, skyMiddle, skyHorizon, sun;
  QColor ridgeFar, ridgeNear;
  QColor growthFar, growthMiddle, growthNear, bark;
  QColor groundFar, groundMiddle, groundNear, groundDeep;
  QColor pathFar, pathNear;
  QColor stone;
  QColor accent, secondAccent;  // flowers, banners, crystals: the few prominent spots
  QColor motes;                 // specks that float in the air
};

// Repeatable random numbers, so that a map never changes between two builds.
class Dice {
 public:
  explicit Dice(unsigned seed) : state_(seed * 2654435761u + 1) {}
  double Roll(double from = 0, double to = 1);

 private:
  unsigned state_;
};

// Size factor of things on the ground at height `y`: .35 at the horizon to 1.6 at the lower edge.
double SizeAt(double y);
// Places things on the ground from y = `top` to `bottom`, the far ones first and closer together.
void Scatter(Dice& dice, int count, double top, double bottom,
             const std::function<void(Point at, double size)>& place);

// A lit shape without the line that Sheet::Shape paints along the edge. `contrast` is lower for distant
// shapes.
void Mass(Sheet& sheet, const Path& path, QColor colour, double contrast = 1);
// A faceted boulder standing on `at`, about 100 wide at size 1; `height` stretches it to a pillar or a cliff.
void Rock(Sheet& sheet, Point at, double size, QColor colour, double height = 1, double contrast = 1);
// A pointed crystal with a soft glow.
void Crystal(Sheet& sheet, Point at, double size, QColor colour, double degrees = 0);
// Water that fades out on its way down.
void Waterfall(Sheet& sheet, const Path& path);
void Cloud(Sheet& sheet, Point at, double size, QColor colour, double alpha = .9);

void SkyAndSun(Sheet& sheet, const Palette& colours, Point sun);
void Clouds(Sheet& sheet, QColor colour);
// Soft hills, or a jagged chain of mountains with caps of another colour.
void Hills(Sheet& sheet, double y, double height, QColor top, QColor foot, unsigned seed);
void Peaks(Sheet& sheet, double y, double height, QColor colour, QColor cap, unsigned seed);
// A level band of mist that fades out above and below.
void Haze(Sheet& sheet, double y, double height, QColor colour, double alpha);

// The gradient of the ground from the horizon to the lower edge.
QLinearGradient GroundBrush(const Palette& colours);
void Ground(Sheet& sheet, const Palette& colours);
// The outline of a road, narrow at the horizon and broad in front.
Path Road();
void PaintRoad(Sheet& sheet, const Path& road, const Palette& colours);
// Flat light and dark spots that keep a large floor from looking empty.
void Patches(Sheet& sheet, const Path& area, QColor light, QColor dark, double alpha, unsigned seed);
// Staggered stones that grow towards the viewer.
void Paving(Sheet& sheet, const Path& area, QColor joint, QColor light, unsigned seed);

void LightShafts(Sheet& sheet, QColor colour, double alpha = .22);
// Adds the floating motes and returns the finished picture.
QImage Finish(Sheet& sheet, const Palette& colours, int motes = 26);

}  // namespace Tessera::Art
