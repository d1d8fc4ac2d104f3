#include "engine/canvas/window/text_item.h"

#include <QQuickWindow>
#include <cmath>

#include "engine/canvas/window/fonts.h"
#include "engine/canvas/window/text_node.h"
#include "engine/view/window/image_texture.h"

namespace Tessera {

namespace {
constexpr double kUsualContour = .13;  // of the letter size
constexpr double kSmallestShrink = .5;
// Maximum height of a painted text, in pixels. Some graphics cards refuse higher textures, so long pages of
// small print get a lower resolution.
constexpr double kHighestPicture = 8000;

QColor UsualContourOf(const QColor& letters) {
  const double light = .3 * letters.redF() + .59 * letters.greenF() + .11 * letters.blueF();
  return light < .45 ? QColor(0xff, 0xf8, 0xe8) : QColor(0x2a, 0x17, 0x3d);
}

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
  const bool hasWidth = widthValid() && width() > 0, hasHeight = heightValid() && height() > 0;
  QSizeF natural;  // a shrunk text still asks for the room of its full size
  for (shownSize_ = letterSize_;; shownSize_ *= .93) {
    block_.SetText(ShownText(), !isPlain_, GameFonts::Get(shownSize_, isBody_),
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
  return {colour_, lowerColour_, contourColour_.isValid() ? contourColour_ : UsualContourOf(colour_),
          contour};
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
    texture = NewImageTexture(image, TextureRoom::Common);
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
