#include "art/companions/face_icon.h"

#include "art/recipe.h"

namespace Tessera::Art {

namespace {

QRect PaintedArea(const QImage& picture) {
  QRect area;
  for (int y = 0; y < picture.height(); ++y) {
    const auto* row = reinterpret_cast<const QRgb*>(picture.constScanLine(y));
    for (int x = 0; x < picture.width(); ++x)
      if (qAlpha(row[x]) > 40) area |= QRect(x, y, 1, 1);
  }
  return area;
}

}  // namespace

QImage FaceIcon(const QImage& face) {
  constexpr double kContour = 5, kMargin = 7.5;
  constexpr double kRoom = kIconSize - 2 * kMargin;
  const QImage cropped = face.copy(PaintedArea(face));
  const QImage fitted = Resized(cropped, kRoom / std::max(cropped.width(), cropped.height()));
  Sheet icon({0, 0, double(kIconSize), double(kIconSize)});
  icon.Painter().drawImage((kIconSize - fitted.width()) / 2, (kIconSize - fitted.height()) / 2, fitted);
  return Outline(icon.Take(), kContour);
}

}  // namespace Tessera::Art
