// Tools for icons: a pen that places lit shapes anywhere on the sheet, the seven grades' colours, and Icon(),
// which turns a drawing into a finished picture of the catalogue.
//
// A drawing fills a space from about -50 to 50 in both directions. It takes only a pen and its colours, so
// that the same coin, key or sword can be used alone, on a ticket, on a box or in a menu.
#pragma once

#include <QTransform>
#include <functional>

#include "art/catalogue.h"
#include "art/recipe.h"

namespace Tessera::Art {

inline constexpr Shading kSolid{.15, .08, 2.8};
inline constexpr Shading kBroad{.10, .05, 3};
// Not inline: other headers define a kSmall, too, and the linker would use only one of them in all files.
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

  // Returns a pen for another place: everything drawn with it is moved, scaled and turned.
  Pen At(double x, double y, double scale = 1, double degrees = 0) const;
  Pen Mirrored() const;

  void Shape(const Path& path, QColor colour, Shading shading = kSolid) const;
  void Shape(const QString& points, QColor colour, Shading shading = kSolid) const;
  // Paints the mirror image of a shape, then the shape itself.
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
  // Paints a finished picture, fitted into a square of `size` around (0,0).
  void Image(const QImage& picture, double size) const;
  // Clips everything that `paint` draws to `path`.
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

// The drawing with its contour, at `pixels` per unit. The middle of the icon space is the middle of the
// picture.
QImage Outlined(const Drawing& drawing, double pixels, double contour = 2.6);

// The catalogue entry of an icon: the drawing with a contour around it.
Picture Icon(const QString& name, const QString& family, Drawing drawing, double contour = 2.6);
// A larger icon, up to about 460 pixels wide.
Picture GrandIcon(const QString& name, const QString& family, Drawing drawing, double contour = 1.8);
// A picture without a contour. Its transparent edges aren't cut off. `area` is in icon units.
Picture Plate(const QString& name, const QString& family, QRectF area, Drawing drawing, double pixels = 1.5);

}  // namespace Tessera::Art
