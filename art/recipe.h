// The tools behind the game's pictures: smooth silhouettes from a few points, lit from the top left, with one
// dark contour around the finished sprite. Begin with Silhouette(), Sheet::Shape() and Outline().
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

// Dark violet: the colour of the contours around characters, icons and letters.
inline const QColor kInk{0x2a, 0x17, 0x3d};

// --- Shapes

// A smooth silhouette through points written as "x,y x,y! ...": plain points are round, those marked "!" are
// corners. Two corners in a row are joined by a straight line.
Path Silhouette(const QString& points, bool closed = true);
Path Ellipse(double x, double y, double radiusX, double radiusY, double degrees = 0);
Path RoundedBox(double x, double y, double width, double height, double radius);
// A star whose inner corners are at `depth` times the radius. Its first tip points up, turned by `degrees`.
Path Star(double x, double y, double radius, int tips, double depth, double degrees = 0);
Path Moved(const Path& path, double dx, double dy, double degrees = 0, double scaleX = 1, double scaleY = 1);

// --- Colours

QColor Mix(QColor a, QColor b, double share);
QColor WithAlpha(QColor colour, double alpha);
// Darker and lighter tones of a colour. Dark tones shift towards violet, those of skin, bone and cream
// towards red. Light tones shift towards yellow.
QColor Dark(QColor colour, double strength = 1);
QColor Light(QColor colour, double strength = 1);
// A vertical gradient: `upper` at the height `top`, `lower` at `bottom`.
QLinearGradient Downwards(double top, double bottom, QColor upper, QColor lower);

// --- Painting

// The light on a shape. The widths of `shadow` and `rim` grow with the shape, so large shapes need smaller
// values.
struct Shading {
  double shadow = .16;
  double rim = .07;
  double line = 3;  // width of the coloured line along the edge; 0 leaves it out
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

  // Paints a lit shape: a gradient, a hard shadow, reflected light, a light rim and a line along the edge.
  void Shape(const Path& path, QColor colour, Shading shading = {});
  void Flat(const Path& path, QBrush brush);
  void Line(const Path& path, QColor colour, double width);
  // A soft round light that fades out towards `radius`. `squeeze` is a factor on its height.
  void Glow(double x, double y, double radius, QColor colour, double alpha = .8, double squeeze = 1);
  // Paints only where something is painted already.
  void Atop(const std::function<void(QPainter&)>& paint);

  QPainter& Painter() { return painter_; }
  double Scale() const { return scale_; }
  // Ends painting and returns the picture.
  QImage Take();

 private:
  QImage image_;
  double scale_;
  QPainter painter_;
};

// --- Finishing a sprite (`radius` is in pixels of the picture)

// Returns the picture with one contour around all its solid shapes. Pixels that are at most two thirds
// opaque, such as those of faint glows, get none.
QImage Outline(const QImage& picture, double radius, QColor colour = kInk);
// The solid pixels of a picture in one colour.
QImage Solid(const QImage& picture, QColor colour);
// The smallest rectangle that holds all pixels except nearly transparent ones; a single pixel if there are
// none.
QRect VisibleArea(const QImage& picture);
QImage Resized(const QImage& picture, double factor);

}  // namespace Tessera::Art
