#include "art/gallery.h"

#include <QFileInfo>
#include <QFontMetrics>
#include <QLinearGradient>
#include <QPainter>
#include <algorithm>

#include "art/parallel.h"
#include "art/recipe.h"

namespace Tessera::Art {

namespace {

constexpr int kSheetWidth = 2000, kHighestSheet = 8000;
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

struct Shown {
  QImage image;
  QString label;
  QPoint place;
};

// Paints all pictures of a sheet twice: on a light background and, below that, on a dark one.
QImage PaintedSheet(const std::vector<Shown>& pictures, int height) {
  QImage sheet(kSheetWidth, height * 2, QImage::Format_RGB32);
  QPainter painter(&sheet);
  for (int half : {0, 1}) {
    PaintGround(painter, QRect(0, half * height, kSheetWidth, height), half == 1);
    painter.setPen(half ? QColor("#e6dcff") : kInk);
    for (const Shown& picture : pictures) {
      const QPoint at = picture.place + QPoint(0, half * height);
      painter.drawImage(at, picture.image);
      painter.drawText(at + QPoint(0, picture.image.height() + 14), picture.label);
    }
  }
  return sheet;
}

}  // namespace

bool SaveGallery(const Catalogue& catalogue, const QString& prefix, const QString& file) {
  std::vector<const Picture*> wanted;
  for (const Picture& picture : catalogue)
    if (picture.name.startsWith(prefix)) wanted.push_back(&picture);
  std::vector<Shown> pictures(wanted.size());
  InParallel(wanted.size(), [&](size_t i) {
    const QImage image = wanted[i]->draw();
    pictures[i] = {wanted[i]->trim ? image.copy(VisibleArea(image)) : image, Label(*wanted[i]), {}};
  });

  const QFontMetrics label{QFont()};
  const QFileInfo name(file);
  std::vector<Shown> sheet;
  int x = kGap, y = kGap, row = 0, sheets = 0;
  bool isSaved = !wanted.empty();
  const auto startRow = [&] {
    x = kGap;
    y += row + kLabelHeight + kGap;
    row = 0;
  };
  const auto saveSheet = [&] {
    startRow();
    const QString number = ++sheets == 1 ? "" : QString("-%1").arg(sheets);
    isSaved &= PaintedSheet(sheet, y).save(name.path() + '/' + name.completeBaseName() + number + '.' +
                                           name.suffix());
    sheet.clear();
    y = kGap;
  };
  for (Shown& picture : pictures) {
    if (x + picture.image.width() + kGap > kSheetWidth && x > kGap) startRow();
    // A new sheet begins only at the start of a row.
    if (x == kGap && y > kGap && y + picture.image.height() + kLabelHeight + kGap > kHighestSheet / 2)
      saveSheet();
    picture.place = {x, y};
    x += std::max(picture.image.width(), label.horizontalAdvance(picture.label)) + kGap;
    row = std::max(row, picture.image.height());
    sheet.push_back(std::move(picture));
  }
  if (!sheet.empty()) saveSheet();
  return isSaved;
}

}  // namespace Tessera::Art
