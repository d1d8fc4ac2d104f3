#include "engine/canvas/window/picture_item.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <numbers>

#include "engine/canvas/window/item_view.h"
#include "engine/canvas/window/picture_textures.h"

namespace Tessera {

namespace {
// Animations may enlarge an item by up to this factor without a larger texture. Otherwise an item that has
// just appeared could stay invisible until that texture is loaded.
constexpr double kMaxIgnoredScale = 1.1;
}  // namespace

PictureItem::PictureItem(QQuickItem* parent) : QQuickItem(parent) {
  setFlag(ItemHasContents);
}

void PictureItem::SetName(const QString& name) {
  if (name_ == name) return;
  name_ = name;
  picture_ = GamePictures().Find(name.toStdString());
  if (picture_)
    setImplicitSize(picture_->fullWidth / picture_->scale, picture_->fullHeight / picture_->scale);
  update();
  emit Changed();
}

void PictureItem::SetFill(double fill) {
  if (fill_ == fill) return;
  fill_ = fill;
  update();
  emit FillChanged();
}

void PictureItem::geometryChange(const QRectF& now, const QRectF& before) {
  QQuickItem::geometryChange(now, before);
  if (now.size() != before.size()) update();
}

void PictureItem::itemChange(ItemChange change, const ItemChangeData& data) {
  if (change == ItemVisibleHasChanged) {
    if (data.boolValue)
      update();
    else if (isDrawn_)
      PictureTextures::Get().ReleaseLater(*this);
  }
  QQuickItem::itemChange(change, data);
}

// Returns the area of the item in which the picture is painted. Leaves room for the transparent margins that
// the atlas has cut off, unless `tight` is set.
QRectF PictureItem::PlaceOf(const Picture& picture) const {
  if (isTight_) {
    const double scale = std::min(width() / picture.width, height() / picture.height);
    const QSizeF size(picture.width * scale, picture.height * scale);
    return {QPointF((width() - size.width()) / 2, (height() - size.height()) / 2), size};
  }
  double scaleX = width() / picture.fullWidth, scaleY = height() / picture.fullHeight;
  if (!isStretched_) scaleX = scaleY = std::min(scaleX, scaleY);
  const double left = (width() - picture.fullWidth * scaleX) / 2;
  const double top = (height() - picture.fullHeight * scaleY) / 2;
  return {left + picture.cutX * scaleX, top + picture.cutY * scaleY, picture.width * scaleX,
          picture.height * scaleY};
}

double PictureItem::ShownSize() const {
  // An item that is one pixel wide loads its picture in advance, at full size, for items that will show it.
  if (width() <= 1) return std::numeric_limits<double>::infinity();
  const QRectF place = PlaceOf(*picture_);
  double size = std::max(place.width() / picture_->width, place.height() / picture_->height);
  // Ignore scales up to kMaxIgnoredScale: most are temporary, such as the scale of a pressed button.
  const QQuickItem* canvas = GameCanvas().screens ? GameCanvas().screens->parentItem() : nullptr;
  for (const QQuickItem* item = this; item && item != canvas; item = item->parentItem())
    if (item->scale() > kMaxIgnoredScale) size *= item->scale();
  return size;
}

bool PictureItem::IsReady() const {
  return !picture_ || size().isEmpty() || PictureTextures::Get().IsReady(*picture_, ShownSize());
}

double PictureItem::Enlargement() const {
  if (!picture_ || isStretched_ || size().isEmpty() || width() <= 1) return 0;
  return picture_->left + picture_->top + picture_->right + picture_->bottom > 0 ? 1 : ShownSize();
}

PictureCorner PictureItem::CornerAt(double x, double y, double u, double v) const {
  const double alpha = tint_.alphaF();
  const auto part = [alpha](double value) { return static_cast<unsigned char>(value * alpha * 255 + .5); };
  return {float(isMirrored_ ? width() - x : x),
          float(y),
          float(u),
          float(v),
          part(tint_.redF()),
          part(tint_.greenF()),
          part(tint_.blueF()),
          part(1)};
}

void PictureItem::AddQuad(Corners& corners, const QRectF& to, const QRectF& from) const {
  if (to.width() <= 0 || to.height() <= 0) return;
  AddRectangle(corners, CornerAt(to.left(), to.top(), from.left(), from.top()),
               CornerAt(to.right(), to.bottom(), from.right(), from.bottom()));
}

// A nine-patch that is partly filled shrinks instead of being cut, so that a gauge keeps its round end.
void PictureItem::AddNinePatch(Corners& corners, const Picture& picture) const {
  const double unit = 1 / picture.scale;
  QRectF area(0, 0, width(), height());
  if (fill_ < 1 && fillWay_ == Horizontal)
    area.setWidth(std::min(width(), std::max(width() * fill_, (picture.left + picture.right) * unit)));
  if (fill_ < 1 && fillWay_ == Vertical)
    area.setTop(height() -
                std::min(height(), std::max(height() * fill_, (picture.top + picture.bottom) * unit)));
  // If the borders don't fit, all of them shrink by the same factor.
  const double shrink = std::min({1., area.width() / ((picture.left + picture.right) * unit),
                                  area.height() / ((picture.top + picture.bottom) * unit)});
  const double border = unit * shrink;
  const double x[] = {area.left(), area.left() + picture.left * border, area.right() - picture.right * border,
                      area.right()};
  const double y[] = {area.top(), area.top() + picture.top * border, area.bottom() - picture.bottom * border,
                      area.bottom()};
  const double u[] = {0, double(picture.left), double(picture.width - picture.right), double(picture.width)};
  const double v[] = {0, double(picture.top), double(picture.height - picture.bottom),
                      double(picture.height)};
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column)
      AddQuad(corners, {QPointF(x[column], y[row]), QPointF(x[column + 1], y[row + 1])},
              {QPointF(picture.x + u[column], picture.y + v[row]),
               QPointF(picture.x + u[column + 1], picture.y + v[row + 1])});
}

// Adds the part of the rectangle that the hand of a clock passes in `fill` turns.
void PictureItem::AddSector(Corners& corners, const QRectF& to, const QRectF& from) const {
  const double end = fill_ * 2 * std::numbers::pi;
  // Returns the point at `angle` on the border of the square from (-1, -1) to (1, 1).
  const auto edge = [&](double angle) {
    const double x = std::sin(angle), y = -std::cos(angle);
    return QPointF(x, y) / std::max(std::abs(x), std::abs(y));
  };
  const auto corner = [&](QPointF at) {
    at = at / 2 + QPointF(.5, .5);
    return CornerAt(to.left() + at.x() * to.width(), to.top() + at.y() * to.height(),
                    from.left() + at.x() * from.width(), from.top() + at.y() * from.height());
  };
  double angle = 0;
  for (double stop : {.125, .375, .625, .875, 1.}) {
    const double next = std::min(end, stop * 2 * std::numbers::pi);
    if (next <= angle) break;
    corners.insert(corners.end(), {corner({0, 0}), corner(edge(angle)), corner(edge(next))});
    angle = next;
  }
  // Make the number of triangles even. Software rendering is faster for pairs that form a rectangle, and one
  // triangle too many would split the pairs that follow it in the same draw call.
  if (corners.size() % 6 != 0) corners.insert(corners.end(), 3, corner({0, 0}));
}

QSGNode* PictureItem::updatePaintNode(QSGNode* old, UpdatePaintNodeData*) {
  Corners corners;
  std::shared_ptr<QSGTexture> texture;
  if (picture_ && isVisible() && fill_ > 0 && tint_.alpha() > 0 && width() > 0 && height() > 0) {
    const Picture& p = *picture_;
    texture = PictureTextures::Get().TextureFor(*this, p, ShownSize());
    if (!texture) return old;  // the previous picture stays until this one is loaded
    QRectF to = PlaceOf(p);
    QRectF from(p.x, p.y, p.width, p.height);
    // Leave out half a pixel at the edges of pictures that are enlarged to more than twice their size.
    // Otherwise their edges would visibly blend with the neighbouring pictures on the page.
    const double insetX = to.width() > 2 * p.width ? .5 : 0, insetY = to.height() > 2 * p.height ? .5 : 0;
    from.adjust(insetX, insetY, -insetX, -insetY);
    if (fill_ < 1 && fillWay_ == Radial) {
      AddSector(corners, to, from);
    } else if (p.left + p.top + p.right + p.bottom > 0) {
      AddNinePatch(corners, p);
    } else {
      if (fillWay_ == Horizontal) {
        to.setWidth(to.width() * fill_);
        from.setWidth(from.width() * fill_);
      } else if (fillWay_ == Vertical) {
        to.setTop(to.bottom() - to.height() * fill_);
        from.setTop(from.bottom() - from.height() * fill_);
      }
      AddQuad(corners, to, from);
    }
  }
  isDrawn_ = texture && !corners.empty();
  if (!isDrawn_) {
    delete old;
    return nullptr;
  }
  auto* node = old ? static_cast<PictureNode*>(old) : new PictureNode;
  node->Set(std::move(texture), PictureTextures::Get().PartOf(*picture_), corners);
  return node;
}

}  // namespace Tessera
