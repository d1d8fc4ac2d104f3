// The one recipe behind every picture of the game: a silhouette from a few points, lit from the top left in
// four layers, with one dark plum contour around the finished sprite. Whoever draws needs only Silhouette(),
// Sheet::Shape() and Outline(); everything else here is a convenience around them.
#pragma once

#include <QColor>
#include <QImage>
#include <QPainter>
#include <QPainterPath>
#include <QString>
#include <functional>

namespace Tessera::Art {

using Path = QPainterPath;
using Point = QPointF;

// The contour of every character, icon and letter. Never black; scenery never has it.
inline const QColor kInk{0x2a, 0x17, 0x3d};

// --- Outlines of things

// A smooth silhouette through points written as "x,y x,y! ...": plain points are round, those marked "!" are
// corners. Two corners in a row are joined by a straight line.
Path Silhouette(const QString& points, bool closed = true);
Path Ellipse(double x, double y, double radiusX, double radiusY, double degrees = 0);
Path RoundedBox(double x, double y, double width, double height, double radius);
// A star whose inner corners lie at `depth` of the radius; the first tip points up.
Path Star(double x, double y, double radius, int tips, double depth, double degrees = 0);
Path Moved(const Path& path, double dx, double dy, double degrees = 0, double scaleX = 1, double scaleY = 1);

// --- Colours

QColor Mix(QColor a, QColor b, double share);
QColor WithAlpha(QColor colour, double alpha);
// Shadows turn towards violet, lights towards yellow; skin, bone and cream shade towards red instead.
QColor Dark(QColor colour, double strength = 1);
QColor Light(QColor colour, double strength = 1);
// A gradient from the height `top` in one colour down to `bottom` in another.
QLinearGradient Downwards(double top, double bottom, QColor upper, QColor lower);

// --- Painting

// How a shape takes the light. Big flat masses want smaller numbers, small things larger ones.
struct Shading {
  double shadow = .16;
  double rim = .07;
  double line = 3;  // width of the coloured inner line; 0 leaves it out
  double gloss = 0;
  double gradient = 1;
  double bounce = 1;
};

// A transparent picture with its own drawing space: `area` in units, painted at `scale` pixels a unit.
class Sheet {
 public:
  Sheet(QRectF area, double scale = 1);
  ~Sheet();
  Sheet(const Sheet&) = delete;

  // One lit, volumetric shape: gradient body, hard shadow, bounce light, rim light and inner line.
  void Shape(const Path& path, QColor colour, Shading shading = {});
  void Flat(const Path& path, QBrush brush);
  void Line(const Path& path, QColor colour, double width);
  // A soft round light that fades to nothing at `radius`; `squeeze` flattens it.
  void Glow(double x, double y, double radius, QColor colour, double alpha = .8, double squeeze = 1);
  // Paints only where something is painted already.
  void Atop(const std::function<void(QPainter&)>& paint);

  QPainter& Painter() { return painter_; }
  double Scale() const { return scale_; }
  // Ends painting and hands out the picture.
  QImage Take();

 private:
  QImage image_;
  double scale_;
  QPainter painter_;
};

// --- Finishing a sprite (radius and factors in pixels of the picture)

// The picture with a common contour around all its solid shapes; glows get none.
QImage Outline(const QImage& picture, double radius, QColor colour = kInk);
// The solid pixels of a picture in one colour.
QImage Solid(const QImage& picture, QColor colour);
// The smallest rectangle that holds every visible pixel; a single pixel when there is none.
QRect VisibleArea(const QImage& picture);
QImage Resized(const QImage& picture, double factor);

}  // namespace Tessera::Art
