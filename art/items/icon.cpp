#include "art/items/icon.h"

#include <array>
#include <cmath>
#include <utility>

namespace Tessera::Art {

namespace {

constexpr double kPixelsPerUnit = 1.5;
constexpr double kGrandPixelsPerUnit = 3.6;
const QRectF kIconArea(-64, -64, 128, 128);

// The factor by which `place` enlarges line widths. Mirroring and rotation don't change it.
double Enlargement(const QTransform& place) {
  return std::sqrt(std::abs(place.determinant()));
}

Picture SizedIcon(const QString& name, const QString& family, Drawing drawing, double pixels,
                  double contour) {
  Picture picture;
  picture.name = name;
  picture.family = family;
  picture.scale = pixels;
  picture.origin = -kIconArea.topLeft() * pixels;
  picture.draw = [drawing = std::move(drawing), pixels, contour] {
    return Outlined(drawing, pixels, contour);
  };
  return picture;
}

}  // namespace

Pen Pen::At(double x, double y, double scale, double degrees) const {
  return Pen(sheet_,
             QTransform().rotate(degrees).scale(scale, scale) * QTransform::fromTranslate(x, y) * place_);
}

Pen Pen::Mirrored() const {
  return Pen(sheet_, QTransform::fromScale(-1, 1) * place_);
}

void Pen::Shape(const Path& path, QColor colour, Shading shading) const {
  shading.line *= std::max(.6, Enlargement(place_));
  sheet_.Shape(place_.map(path), colour, shading);
}

void Pen::Shape(const QString& points, QColor colour, Shading shading) const {
  Shape(Silhouette(points), colour, shading);
}

void Pen::Pair(const QString& points, QColor colour, Shading shading) const {
  Mirrored().Shape(points, colour, shading);
  Shape(points, colour, shading);
}

void Pen::Flat(const Path& path, QColor colour) const {
  sheet_.Flat(place_.map(path), colour);
}

void Pen::Flat(const QString& points, QColor colour) const {
  Flat(Silhouette(points), colour);
}

void Pen::Line(const Path& path, QColor colour, double width) const {
  sheet_.Line(place_.map(path), colour, width * Enlargement(place_));
}

void Pen::Line(const QString& points, QColor colour, double width) const {
  Line(Silhouette(points, false), colour, width);
}

void Pen::Cord(const Path& path, QColor colour, double width) const {
  Line(path, kInk, width + 5);
  Line(path, colour, width);
  Line(path.translated(-width * .15, -width * .2), WithAlpha(Light(colour, 2), .6), width * .3);
}

void Pen::Cord(const QString& points, QColor colour, double width) const {
  Cord(Silhouette(points, false), colour, width);
}

void Pen::Glow(double x, double y, double radius, QColor colour, double alpha) const {
  const Point at = place_.map(Point(x, y));
  sheet_.Glow(at.x(), at.y(), radius * Enlargement(place_), colour, alpha);
}

void Pen::Sparkle(double x, double y, double radius, QColor colour) const {
  Glow(x, y, radius * 1.5, colour);
  Flat(Star(x, y, radius, 4, .2), Qt::white);
}

void Pen::Image(const QImage& picture, double size) const {
  const QSizeF fitted = QSizeF(picture.size()).scaled(size, size, Qt::KeepAspectRatio);
  QPainter& painter = sheet_.Painter();
  painter.save();
  painter.setTransform(place_, true);
  // Resizes the picture first: drawImage() would leave rough edges if it had to shrink it.
  const double pixels = sheet_.Scale() * Enlargement(place_) * fitted.width() / picture.width();
  painter.drawImage(QRectF(Point(-fitted.width() / 2, -fitted.height() / 2), fitted),
                    Resized(picture, pixels));
  painter.restore();
}

void Pen::Inside(const Path& path, const std::function<void(const Pen&)>& paint) const {
  QPainter& painter = sheet_.Painter();
  painter.save();
  painter.setClipPath(place_.map(path), Qt::IntersectClip);
  paint(*this);
  painter.restore();
}

const Grade& GradeColours(int grade) {
  static const std::array<Grade, kGrades> kColours = {{
      {"#98a1b3", "#4d556b", "#a9afbd", "#8f6446", "#c9b79a"},
      {"#58b957", "#1f5a48", "#c3d0d6", "#3f9a56", "#8dec62"},
      {"#3f8ff0", "#1d417f", "#c9dffa", "#2f6fdc", "#66d4ff"},
      {"#a457ee", "#4a2587", "#dccbff", "#7c3ed6", "#ff8af0"},
      {"#ffab24", "#8a4413", "#ffe59a", "#ffc23a", "#ff5140"},
      {"#f2434f", "#7c1636", "#ff8d7c", "#ffc23a", "#ffd93f"},
      {"#4fe3e0", "#3a2f8f", "#eafcff", "#ff8fd0", "#5ff2ff"},
  }};
  return kColours.at(grade);
}

QImage Outlined(const Drawing& drawing, double pixels, double contour) {
  Sheet sheet(kIconArea, pixels);
  drawing(Pen(sheet));
  return Outline(sheet.Take(), contour * pixels);
}

Picture Icon(const QString& name, const QString& family, Drawing drawing, double contour) {
  return SizedIcon(name, family, std::move(drawing), kPixelsPerUnit, contour);
}

Picture GrandIcon(const QString& name, const QString& family, Drawing drawing, double contour) {
  return SizedIcon(name, family, std::move(drawing), kGrandPixelsPerUnit, contour);
}

Picture Plate(const QString& name, const QString& family, QRectF area, Drawing drawing, double pixels) {
  Picture picture;
  picture.name = name;
  picture.family = family;
  picture.scale = pixels;
  picture.origin = -area.topLeft() * pixels;
  picture.draw = [drawing = std::move(drawing), area, pixels] {
    Sheet sheet(area, pixels);
    drawing(Pen(sheet));
    return sheet.Take();
  };
  picture.trim = false;
  return picture;
}

}  // namespace Tessera::Art
