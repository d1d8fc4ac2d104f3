// What every icon is made with: a pen that places lit shapes anywhere on the sheet, the seven grades'
// colours, and Icon(), which turns a drawing into a finished picture of the catalogue.
//
// An icon's space reaches from -50 to 50 both ways. A drawing takes the pen and nothing else it could not do
// without, so that the same coin, key or sword can stand alone, on a ticket, on a box or in a menu.
#pragma once

#include <QTransform>
#include <functional>

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

inline constexpr Shading kSolid{.15, .08, 2.8};
inline constexpr Shading kBroad{.10, .05, 3};
// Not inline: other headers have a kSmall too, and the linker would keep one of them for all.
constexpr Shading kSmall{.22, .10, 2.2};
inline constexpr Shading kJewel{.20, .10, 2.2, .8};

inline const QColor kGold{"#ffc22e"};
inline const QColor kPaleGold{"#fff0b0"};
inline const QColor kWood{"#a8683f"};
inline const QColor kParchment{"#ffe9bd"};
inline const QColor kSteel{"#c3cfe2"};

class Pen {
 public:
  explicit Pen(Sheet& sheet, QTransform place = {}) : sheet_(sheet), place_(place) {}

  // The same pen somewhere else: everything drawn with it is moved, scaled and turned.
  Pen At(double x, double y, double scale = 1, double degrees = 0) const;
  Pen Mirrored() const;

  void Shape(const Path& path, QColor colour, Shading shading = kSolid) const;
  void Shape(const QString& points, QColor colour, Shading shading = kSolid) const;
  // A shape and its mirror image, the left one first.
  void Pair(const QString& points, QColor colour, Shading shading = kSolid) const;
  void Flat(const Path& path, QColor colour) const;
  void Flat(const QString& points, QColor colour) const;
  void Line(const Path& path, QColor colour, double width) const;
  void Line(const QString& points, QColor colour, double width) const;
  // A line with a contour of its own: handles, straps, threads.
  void Cord(const QString& points, QColor colour, double width) const;
  void Cord(const Path& path, QColor colour, double width) const;
  void Glow(double x, double y, double radius, QColor colour, double alpha = .6) const;
  void Sparkle(double x, double y, double radius, QColor colour = Qt::white) const;
  // A finished picture, as large as possible around (0,0) in a square of that size.
  void Image(const QImage& picture, double size) const;
  // Keeps everything that `paint` draws inside a silhouette.
  void Inside(const Path& path, const std::function<void(const Pen&)>& paint) const;

 private:
  Sheet& sheet_;
  QTransform place_;
};

using Drawing = std::function<void(const Pen&)>;

struct Grade {
  QColor frame, well, metal, trim, gem;
};
inline constexpr int kGrades = 7;
const Grade& GradeColours(int grade);

// The drawing with its contour, `pixels` for each unit; the icon space's middle is the picture's middle.
QImage Outlined(const Drawing& drawing, double pixels, double contour = 2.6);

// A finished icon: drawn, outlined and listed under `name`.
Picture Icon(const QString& name, const QString& family, Drawing drawing, double contour = 2.6);
// The same for what a screen shows as its one great thing, up to 460 pixels wide.
Picture GrandIcon(const QString& name, const QString& family, Drawing drawing, double contour = 1.8);
// A picture that carries its own frame and gets no contour; `area` in icon units.
Picture Plate(const QString& name, const QString& family, QRectF area, Drawing drawing, double pixels = 1.5);

}  // namespace Tessera::Art
