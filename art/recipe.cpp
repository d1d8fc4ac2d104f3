#include "art/recipe.h"

#include <QLinearGradient>
#include <QRadialGradient>
#include <QStringList>
#include <QTransform>
#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

namespace Tessera::Art {

namespace {

struct Node {
  Point at;
  bool corner = false;
};

std::vector<Node> ReadNodes(const QString& points) {
  std::vector<Node> nodes;
  for (QString word : points.split(' ', Qt::SkipEmptyParts)) {
    const bool corner = word.endsWith('!');
    if (corner) word.chop(1);
    const QStringList xy = word.split(',');
    if (xy.size() != 2) qFatal("art: '%s' is no point in \"%s\"", qPrintable(word), qPrintable(points));
    nodes.push_back({Point(xy[0].toDouble(), xy[1].toDouble()), corner});
  }
  return nodes;
}

// Turns the hue at most `degrees` towards `target` and adjusts saturation and value.
QColor Turned(QColor colour, double target, double degrees, double saturation, double value) {
  float h, s, v, a;
  colour.getHsvF(&h, &s, &v, &a);
  double hue = h < 0 ? target : h * 360.0;
  const double way = std::fmod(target - hue + 540, 360) - 180;
  hue = std::fmod(hue + std::clamp(way, -degrees, degrees) + 360, 360);
  return QColor::fromHsvF(hue / 360, std::clamp(s + saturation * (s > .04 ? 1 : .5), 0., 1.),
                          std::clamp(v * value, 0., 1.), a);
}

bool IsSkinLike(QColor colour) {
  float h, s, v;
  colour.getHsvF(&h, &s, &v);
  return h > .02 && h < .14 && s > .05 && s < .42 && v > .8;
}

QPen RoundPen(QColor colour, double width) {
  return QPen(colour, width, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin);
}

}  // namespace

Path Silhouette(const QString& points, bool closed) {
  const std::vector<Node> nodes = ReadNodes(points);
  const int count = int(nodes.size());
  auto direction = [&](int i) {
    Point before = nodes[(i + count - 1) % count].at;
    Point after = nodes[(i + 1) % count].at;
    if (!closed && i == 0) before = nodes[0].at;
    if (!closed && i == count - 1) after = nodes[count - 1].at;
    const Point way = after - before;
    const double length = std::hypot(way.x(), way.y());
    return length > 0 ? way / length : Point(0, 0);
  };

  Path path;
  path.moveTo(nodes[0].at);
  for (int i = 0; i < (closed ? count : count - 1); ++i) {
    const int next = (i + 1) % count;
    const Point from = nodes[i].at, to = nodes[next].at;
    if (nodes[i].corner && nodes[next].corner) {
      path.lineTo(to);
      continue;
    }
    const double reach = std::hypot(to.x() - from.x(), to.y() - from.y()) * .37;
    Point leave = from + direction(i) * reach;
    Point arrive = to - direction(next) * reach;
    if (nodes[i].corner) leave = from + (arrive - from) * .45;
    if (nodes[next].corner) arrive = to + (leave - to) * .45;
    path.cubicTo(leave, arrive, to);
  }
  if (closed) path.closeSubpath();
  return path;
}

Path Ellipse(double x, double y, double radiusX, double radiusY, double degrees) {
  Path path;
  path.addEllipse(Point(0, 0), radiusX, radiusY);
  return QTransform().translate(x, y).rotate(degrees).map(path);
}

Path RoundedBox(double x, double y, double width, double height, double radius) {
  Path path;
  path.addRoundedRect(x, y, width, height, radius, radius);
  return path;
}

Path Star(double x, double y, double radius, int tips, double depth, double degrees) {
  Path path;
  for (int i = 0; i < tips * 2; ++i) {
    const double angle = M_PI * i / tips - M_PI / 2 + degrees * M_PI / 180;
    const double reach = i % 2 ? radius * depth : radius;
    const Point corner(x + std::cos(angle) * reach, y + std::sin(angle) * reach);
    i == 0 ? path.moveTo(corner) : path.lineTo(corner);
  }
  path.closeSubpath();
  return path;
}

Path Moved(const Path& path, double dx, double dy, double degrees, double scaleX, double scaleY) {
  return QTransform().translate(dx, dy).rotate(degrees).scale(scaleX, scaleY).map(path);
}

QColor Mix(QColor a, QColor b, double share) {
  auto between = [share](double from, double to) { return std::clamp(from + (to - from) * share, 0., 1.); };
  return QColor::fromRgbF(between(a.redF(), b.redF()), between(a.greenF(), b.greenF()),
                          between(a.blueF(), b.blueF()), between(a.alphaF(), b.alphaF()));
}

QColor WithAlpha(QColor colour, double alpha) {
  colour.setAlphaF(alpha);
  return colour;
}

QColor Dark(QColor colour, double strength) {
  if (IsSkinLike(colour)) return Turned(colour, 4, 9 * strength, .20 * strength, 1 - .15 * strength);
  return Turned(colour, 262, 20 * strength, .10 * strength, 1 - .30 * strength);
}

QColor Light(QColor colour, double strength) {
  return Mix(Turned(colour, 50, 12 * strength, -.10 * strength, 1 + .16 * strength), QColor("#fff4d0"),
             .14 * strength);
}

QLinearGradient Downwards(double top, double bottom, QColor upper, QColor lower) {
  QLinearGradient gradient(0, top, 0, bottom);
  gradient.setColorAt(0, upper);
  gradient.setColorAt(1, lower);
  return gradient;
}

Sheet::Sheet(QRectF area, double scale)
    : image_(std::max(1, int(std::ceil(area.width() * scale))),
             std::max(1, int(std::ceil(area.height() * scale))), QImage::Format_ARGB32_Premultiplied),
      scale_(scale) {
  image_.fill(Qt::transparent);
  painter_.begin(&image_);
  painter_.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
  painter_.scale(scale, scale);
  painter_.translate(-area.topLeft());
}

Sheet::~Sheet() {
  if (painter_.isActive()) painter_.end();
}

QImage Sheet::Take() {
  painter_.end();
  return image_;
}

void Sheet::Shape(const Path& path, QColor colour, Shading shading) {
  const QRectF box = path.boundingRect();
  const QRectF room = box.adjusted(-6, -6, 6, 6);
  const double size = std::min(box.width(), box.height());

  // The light is painted in a layer of its own, so that no part of it can leave the silhouette.
  Sheet layer(room, scale_);
  QPainter& light = layer.painter_;
  light.setPen(Qt::NoPen);
  QLinearGradient body(box.topLeft() + Point(box.width() * .25, 0),
                       box.bottomRight() - Point(box.width() * .25, 0));
  body.setColorAt(0, Mix(colour, Light(colour), shading.gradient));
  body.setColorAt(.45, colour);
  body.setColorAt(1, Mix(colour, Dark(colour, .55), shading.gradient));
  light.fillPath(path, body);
  light.setCompositionMode(QPainter::CompositionMode_SourceAtop);

  if (shading.shadow > 0) {
    const double depth = size * shading.shadow;
    light.fillPath(path.subtracted(path.translated(-depth * .75, -depth)),
                   WithAlpha(Dark(colour, 1.15), .62));
    if (shading.bounce > 0) {
      const QColor bounced = Mix(Light(colour), QColor("#9ec8ff"), .55);
      light.fillPath(path.subtracted(path.translated(-depth * .26, -depth * .3)),
                     WithAlpha(bounced, .38 * shading.bounce));
    }
  }
  if (shading.rim > 0) {
    const double depth = size * shading.rim;
    light.fillPath(path.subtracted(path.translated(depth * .8, depth)),
                   WithAlpha(Mix(Light(colour, 1.6), Qt::white, .5), .62));
  }
  if (shading.gloss > 0) {
    const QRectF spot(box.x() + box.width() * .16, box.y() + box.height() * .10, box.width() * .42,
                      box.height() * .30);
    QRadialGradient shine(Point(0, 0), spot.width() / 2);
    shine.setColorAt(0, WithAlpha(Qt::white, .85 * shading.gloss));
    shine.setColorAt(.55, WithAlpha(Qt::white, .55 * shading.gloss));
    shine.setColorAt(1, WithAlpha(Qt::white, 0));
    light.save();
    light.translate(spot.center());
    light.rotate(-18);
    light.scale(1, spot.height() / spot.width());
    light.setBrush(shine);
    light.drawEllipse(Point(0, 0), spot.width() / 2, spot.width() / 2);
    light.restore();
  }

  const QImage lit = layer.Take();
  painter_.save();
  const Point at = painter_.worldTransform().map(room.topLeft());
  painter_.resetTransform();
  painter_.drawImage(at, lit);
  painter_.restore();
  if (shading.line > 0) Line(path, Mix(Dark(colour, 1.9), kInk, .55), shading.line);
}

void Sheet::Flat(const Path& path, QBrush brush) {
  painter_.fillPath(path, brush);
}

void Sheet::Line(const Path& path, QColor colour, double width) {
  painter_.strokePath(path, RoundPen(colour, width));
}

void Sheet::Glow(double x, double y, double radius, QColor colour, double alpha, double squeeze) {
  QRadialGradient fading(Point(0, 0), radius);
  for (int i = 0; i <= 8; ++i) fading.setColorAt(i / 8., WithAlpha(colour, alpha * std::pow(1 - i / 8., 2)));
  painter_.save();
  painter_.translate(x, y);
  painter_.scale(1, squeeze);
  painter_.setPen(Qt::NoPen);
  painter_.setBrush(fading);
  painter_.drawEllipse(Point(0, 0), radius, radius);
  painter_.restore();
}

void Sheet::Atop(const std::function<void(QPainter&)>& paint) {
  painter_.save();
  painter_.setCompositionMode(QPainter::CompositionMode_SourceAtop);
  paint(painter_);
  painter_.restore();
}

QImage Solid(const QImage& picture, QColor colour) {
  std::array<QRgb, 256> solid;
  for (int alpha = 0; alpha < 256; ++alpha) {
    const int kept = std::clamp((alpha - 170) * 3, 0, 255);
    solid[alpha] = qPremultiply(qRgba(colour.red(), colour.green(), colour.blue(), kept));
  }
  QImage result(picture.size(), QImage::Format_ARGB32_Premultiplied);
  for (int y = 0; y < picture.height(); ++y) {
    const auto* from = reinterpret_cast<const QRgb*>(picture.constScanLine(y));
    std::transform(from, from + picture.width(), reinterpret_cast<QRgb*>(result.scanLine(y)),
                   [&](QRgb pixel) { return solid[qAlpha(pixel)]; });
  }
  return result;
}

QImage Outline(const QImage& picture, double radius, QColor colour) {
  QImage result(picture.size(), QImage::Format_ARGB32_Premultiplied);
  result.fill(Qt::transparent);
  // Uses only the visible area, which is often much smaller than the picture.
  const QRect area = VisibleArea(picture);
  const QImage stamp = Solid(picture.copy(area), colour);
  QPainter painter(&result);
  painter.setRenderHint(QPainter::SmoothPixmapTransform);
  const int stamps = std::max(12, int(radius * 5));
  for (int i = 0; i < stamps; ++i) {
    const double angle = 2 * M_PI * i / stamps;
    painter.drawImage(area.topLeft() + QPointF(std::cos(angle), std::sin(angle)) * radius, stamp);
  }
  painter.drawImage(0, 0, picture);
  return result;
}

QRect VisibleArea(const QImage& picture) {
  const int width = picture.width();
  int left = width, right = -1, top = picture.height(), bottom = -1;
  for (int y = 0; y < picture.height(); ++y) {
    const auto* line = reinterpret_cast<const QRgb*>(picture.constScanLine(y));
    for (int x = 0; x < width; ++x) {
      if (qAlpha(line[x]) < 3) continue;
      left = std::min(left, x);
      right = std::max(right, x);
      top = std::min(top, y);
      bottom = y;
    }
  }
  return right < 0 ? QRect(0, 0, 1, 1) : QRect(QPoint(left, top), QPoint(right, bottom));
}

QImage Resized(const QImage& picture, double factor) {
  return picture.scaled(std::max(1, int(picture.width() * factor)),
                        std::max(1, int(picture.height() * factor)), Qt::IgnoreAspectRatio,
                        Qt::SmoothTransformation);
}

}  // namespace Tessera::Art
