#include "art/gallery.h"

#include <QFontMetrics>
#include <QLinearGradient>
#include <QPainter>
#include <algorithm>

#include "art/parallel.h"
#include "art/recipe.h"

namespace Tessera::Art {

namespace {

constexpr int kSheetWidth = 2000;
constexpr int kGap = 16;
constexpr int kLabelHeight = 22;

void PaintGround(QPainter& painter, QRect area, bool isDark) {
  QLinearGradient ground(area.topLeft(), area.bottomLeft());
  ground.setColorAt(0, isDark ? "#3a3170" : "#8fd3f0");
  ground.setColorAt(1, isDark ? "#5c4a9c" : "#bfe8c0");
  painter.fillRect(area, ground);
}

QString Label(const Picture& picture) {
  return picture.name.section('/', -1);
}

}  // namespace

void SaveGallery(const Catalogue& catalogue, const QString& prefix, const QString& file) {
  std::vector<const Picture*> shown;
  for (const Picture& picture : catalogue)
    if (picture.name.startsWith(prefix)) shown.push_back(&picture);
  std::vector<QImage> images(shown.size());
  InParallel(shown.size(), [&](size_t i) {
    const QImage image = shown[i]->draw();
    images[i] = shown[i]->trim ? image.copy(VisibleArea(image)) : image;
  });

  const QFontMetrics label{QFont()};
  std::vector<QPoint> places;
  int x = kGap, y = kGap, row = 0;
  for (const QImage& image : images) {
    if (x + image.width() + kGap > kSheetWidth && x > kGap) {
      x = kGap;
      y += row + kLabelHeight + kGap;
      row = 0;
    }
    places.emplace_back(x, y);
    x += std::max(image.width(), label.horizontalAdvance(Label(*shown[places.size() - 1]))) + kGap;
    row = std::max(row, image.height());
  }
  const int height = y + row + kLabelHeight + kGap;

  QImage sheet(kSheetWidth, height * 2, QImage::Format_RGB32);
  QPainter painter(&sheet);
  for (int half : {0, 1}) {
    PaintGround(painter, QRect(0, half * height, kSheetWidth, height), half == 1);
    painter.setPen(half ? QColor("#e6dcff") : kInk);
    for (size_t i = 0; i < images.size(); ++i) {
      const QPoint at = places[i] + QPoint(0, half * height);
      painter.drawImage(at, images[i]);
      painter.drawText(at + QPoint(0, images[i].height() + 14), Label(*shown[i]));
    }
  }
  painter.end();
  sheet.save(file);
}

}  // namespace Tessera::Art
