#include "art/hero/bust.h"

namespace Tessera::Art {

namespace {

constexpr double kOversampling = 3;  // pixels per unit, before the bust is scaled to kBustSize
constexpr double kContour = 2.6;
constexpr double kMargin = 5;  // smallest distance to the upper edge and to the sides, in pixels
const QRectF kArea(-300, -520, 600, 510);
constexpr double kLowerEdge = -18;
// Factor on the size of the body, which would otherwise look too thin below such a large face.
constexpr double kBodyScale = 1.8;
const Point kNeck(0, -120);

QImage Layer(const Outfit& outfit, std::initializer_list<PaintPiece> pieces) {
  Sheet sheet(kArea, kOversampling);
  for (PaintPiece piece : pieces)
    if (piece) piece(sheet, outfit);
  return Outline(sheet.Take(), kContour * kOversampling);
}

// Like Layer(), but enlarges the pieces by kBodyScale around the neck.
QImage BodyLayer(const Outfit& outfit, std::initializer_list<PaintPiece> pieces, Point shift = {}) {
  Sheet sheet({kNeck + (kArea.topLeft() - kNeck) / kBodyScale, kArea.size() / kBodyScale},
              kOversampling * kBodyScale);
  sheet.Painter().translate(shift);
  for (PaintPiece piece : pieces)
    if (piece) piece(sheet, outfit);
  return Outline(sheet.Take(), kContour * kOversampling);
}

QImage Face(const Outfit& outfit, Expression expression) {
  Sheet sheet(kArea, kOversampling);
  PaintEyes(sheet, outfit, expression);
  return sheet.Take();
}

QImage Brows(const Outfit& outfit, Expression expression) {
  Sheet sheet(kArea, kOversampling);
  PaintStrongBrows(sheet, outfit, expression);
  return sheet.Take();
}

}  // namespace

QImage Bust(const Outfit& outfit, Expression expression) {
  Sheet figure(kArea, kOversampling);
  for (const QImage& layer :
       {BodyLayer(outfit, {outfit.back}), Layer(outfit, {outfit.halo}),
        BodyLayer(outfit, {PaintArm, outfit.sleeve}, kLeftShoulder),
        BodyLayer(outfit, {PaintBody, outfit.armour}),
        BodyLayer(outfit, {PaintArm, outfit.sleeve}, kRightShoulder), Layer(outfit, {PaintHead}),
        Face(outfit, expression), Layer(outfit, {outfit.glasses}), Layer(outfit, {outfit.hair}),
        Brows(outfit, expression), Layer(outfit, {outfit.hat})})
    figure.Painter().drawImage(kArea, layer);
  const QImage whole = Outline(figure.Take(), kContour * kOversampling);

  const QRect above(0, 0, whole.width(), int((kLowerEdge - kArea.top()) * kOversampling));
  const QRect seen = VisibleArea(whole.copy(above));
  const QImage fitted = whole.copy(seen).scaled(kBustSize - 2 * kMargin, kBustSize - kMargin,
                                                Qt::KeepAspectRatio, Qt::SmoothTransformation);
  QImage square(kBustSize, kBustSize, QImage::Format_ARGB32_Premultiplied);
  square.fill(Qt::transparent);
  QPainter(&square).drawImage((kBustSize - fitted.width()) / 2, kBustSize - fitted.height(), fitted);
  return square;
}

void AddBust(Catalogue& catalogue, const QString& picture, const QString& family, const Outfit& outfit,
             Expression expression) {
  catalogue.push_back({picture,
                       family,
                       [&outfit, expression] { return Bust(outfit, expression); },
                       Point(kBustSize, kBustSize) / 2,
                       1,
                       {},
                       false});
}

}  // namespace Tessera::Art
