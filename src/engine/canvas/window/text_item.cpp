#include "engine/canvas/window/text_item.h"

#include <QQuickWindow>
#include <QRegularExpression>
#include <QSGTransformNode>
#include <cmath>

#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/picture_node.h"

namespace Tessera {

namespace {
constexpr double kUsualContour = .13;  // of the letter size
constexpr double kSmallestShrink = .5;
// Graphics cards refuse higher pictures; pages of small print get softer instead.
constexpr double kHighestPicture = 8000;

// Parts the thousands of whole numbers: 43305 / 44000 as 43,305 / 44,000. Done where texts are shown, so that no place
// can forget it. Numbers within words, dates and fractions stay.
QString WithPartedThousands(const QString& text) {
  static const QRegularExpression kNumber(
      R"(<[^>]*>|(?<![A-Za-z0-9#])(?<![0-9][.,:-])[0-9]{4,}(?![A-Za-z0-9])(?![-:][0-9])(?!\s?[年년]))");
  QString result;
  qsizetype end = 0;
  for (auto found = kNumber.globalMatch(text); found.hasNext();) {
    const QRegularExpressionMatch match = found.next();
    QString number = match.captured();
    if (number.startsWith('<')) continue;
    for (qsizetype at = number.size() - 3; at > 0; at -= 3) number.insert(at, ',');
    result += text.mid(end, match.capturedStart() - end) + number;
    end = match.capturedEnd();
  }
  return end == 0 ? text : result + text.mid(end);
}

// Keeps the picture of a text on whole pixels of the window, wherever the items above it stand just now: beside them
// all letters get soft. A text that is turned, or not as large as it was drawn, stays where it is.
class TextNode final : public QSGTransformNode {
 public:
  TextNode() {
    setFlag(UsePreprocess);
    appendChildNode(&picture);
  }

  void preprocess() override {
    QMatrix4x4 place;
    for (const QSGNode* node = parent(); node; node = node->parent())
      if (node->type() == TransformNodeType)
        place = static_cast<const QSGTransformNode*>(node)->matrix() * place;
    const QPointF now = place.map(corner) * windowPixels;
    const QPointF right = place.map(corner + QPointF(1, 0)) * windowPixels - now;
    const bool isStraight = std::abs(right.x() - pixels) < .001 && std::abs(right.y()) < .001;
    QMatrix4x4 shift;
    if (isStraight)
      shift.translate(float((std::round(now.x()) - now.x()) / pixels),
                      float((std::round(now.y()) - now.y()) / pixels));
    if (shift != matrix()) setMatrix(shift);
  }

  PictureNode picture;
  QPointF corner;
  double pixels = 1;        // of the picture, for each unit
  double windowPixels = 1;  // real ones for each of the window's own
};
}  // namespace

TextItem::TextItem(QQuickItem* parent) : QQuickItem(parent) {
  setFlag(ItemHasContents);
  connect(this, &TextItem::Changed, this, &TextItem::Renew);
}

void TextItem::SetText(const QString& text) {
  if (text_ == text) return;
  text_ = text;
  emit TextChanged();
  Renew();
}

void TextItem::SetTint(const QColor& colour) {
  if (colour_ == colour) return;
  colour_ = colour;
  emit Changed();
}

void TextItem::SetVisibleCharacters(int count) {
  if (visibleCharacters_ == count) return;
  visibleCharacters_ = count;
  isDrawn_ = false;
  update();
}

void TextItem::Renew() {
  isStale_ = true;
  if (isComponentComplete()) polish();
}

void TextItem::componentComplete() {
  QQuickItem::componentComplete();
  polish();
}

void TextItem::updatePolish() {
  if (isVisible()) LayOut();
}

void TextItem::itemChange(ItemChange change, const ItemChangeData& data) {
  if (change == ItemVisibleHasChanged && data.boolValue) {
    polish();
    update();
  }
  QQuickItem::itemChange(change, data);
}

void TextItem::geometryChange(const QRectF& now, const QRectF& before) {
  QQuickItem::geometryChange(now, before);
  if (now.size() == before.size()) return;
  if (isWrapped_ || isShrinking_) Renew();
  update();
}

void TextItem::LayOut() {
  if (!isStale_) return;
  isStale_ = false;
  isDrawn_ = false;
  const double alignment = alignment_ & Qt::AlignHCenter ? .5 : alignment_ & Qt::AlignRight ? 1 : 0;
  const QString text = isPlain_ ? ShownText() : WithPartedThousands(ShownText());
  const bool hasWidth = widthValid() && width() > 0, hasHeight = heightValid() && height() > 0;
  QSizeF natural;  // a shrunk text still asks for all the room it would like
  for (shownSize_ = letterSize_;; shownSize_ *= .93) {
    block_.SetText(text, !isPlain_, GameFonts::Get(shownSize_, isBody_),
                   isWrapped_ && hasWidth ? width() : -1, alignment);
    if (shownSize_ == letterSize_) natural = block_.Size();
    const bool fits = (!hasWidth || block_.Size().width() <= width()) &&
                      (!isWrapped_ || !hasHeight || block_.Size().height() <= height());
    if (!isShrinking_ || (fits && !block_.BreaksWord()) || shownSize_ < letterSize_ * kSmallestShrink) break;
  }
  setImplicitSize(natural.width(), natural.height());
  setAcceptedMouseButtons(block_.HasLinks() ? Qt::LeftButton : Qt::NoButton);
  update();
}

TextLook TextItem::Look() const {
  const double contour = contour_ >= 0 ? contour_ : isBody_ ? 0 : shownSize_ * kUsualContour;
  return {colour_, lowerColour_, contourColour_, contour};
}

QPointF TextItem::BlockPlace() const {
  const QSizeF free = size() - block_.Size();
  return {alignment_ & Qt::AlignHCenter ? free.width() / 2
          : alignment_ & Qt::AlignRight ? free.width()
                                        : 0,
          alignment_ & Qt::AlignVCenter  ? free.height() / 2
          : alignment_ & Qt::AlignBottom ? free.height()
                                         : 0};
}

QSGNode* TextItem::updatePaintNode(QSGNode* old, UpdatePaintNodeData*) {
  if (!isVisible() || block_.Size().isEmpty()) {
    delete old;
    isDrawn_ = false;
    return nullptr;
  }
  if (!old) isDrawn_ = false;
  auto* node = old ? static_cast<TextNode*>(old) : new TextNode;
  std::shared_ptr<QSGTexture> texture = node->picture.Texture();
  const TextLook look = Look();
  const double pixels = std::min(pixelScale_, kHighestPicture / block_.Size().height());
  if (!isDrawn_ || drawnScale_ != pixels) {
    const QImage image = block_.Draw(look, visibleCharacters_, pixels);
    texture.reset(window()->createTextureFromImage(image, QQuickWindow::TextureCanUseAtlas));
    texture->setFiltering(QSGTexture::Linear);
    isDrawn_ = true;
    drawnScale_ = pixels;
  }
  const double margin = TextBlock::Margin(look);
  node->corner = BlockPlace() - QPointF(margin, margin);
  node->pixels = pixels;
  node->windowPixels = window()->effectiveDevicePixelRatio();
  const float x = float(node->corner.x()), y = float(node->corner.y());
  const QSize size = texture->textureSize();
  std::vector<PictureCorner> corners;
  AddRectangle(corners, {x, y, 0, 0, 255, 255, 255, 255},
               {float(x + size.width() / pixels), float(y + size.height() / pixels), float(size.width()),
                float(size.height()), 255, 255, 255, 255});
  node->picture.Set(std::move(texture), {QPoint(), size}, corners);
  return node;
}

void TextItem::mousePressEvent(QMouseEvent* event) {
  event->setAccepted(!block_.LinkAt(event->position() - BlockPlace()).isEmpty());
}

void TextItem::mouseReleaseEvent(QMouseEvent* event) {
  const QString link = block_.LinkAt(event->position() - BlockPlace());
  if (!link.isEmpty()) emit linkTapped(link);
}

}  // namespace Tessera
