#include "engine/view/window/stage_view.h"

#include <QLinearGradient>
#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGTransformNode>
#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/engine.h"
#include "engine/view/window/image_texture.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

// The landscape is a little larger than the canvas, so that a jolt shows no edge.
constexpr QRectF kMapArea(-22, -40, kCanvasWidth + 44, kCanvasHeight + 80);

// Towards the bars above and below it gets darker, so that their letters can be read. Drawn once, this costs
// nothing in each picture.
void Shade(QImage& map) {
  constexpr double kDepth = .78, kTop = 330, kBottom = 600;
  QPainter painter(&map);
  painter.scale(map.width() / kMapArea.width(), map.height() / kMapArea.height());
  painter.translate(-kMapArea.topLeft());
  for (const auto& [dark, light] : {std::pair(0., kTop), {kCanvasHeight, kCanvasHeight - kBottom}}) {
    QLinearGradient gradient(0, dark, 0, light);
    for (const double way : {0., .125, .25, .375, .5, .625, .75, .875, 1.})
      gradient.setColorAt(way, QColor(26, 16, 56, int(255 * kDepth * std::pow(1 - way, 1.6))));
    painter.fillRect(kMapArea, gradient);
  }
}

struct StageNode : QSGNode {
  StageNode() { appendChildNode(world); }
  void ShowMap(QQuickWindow& window, const QImage& image) {
    if (!map) {
      map = window.createImageNode();
      map->setOwnsTexture(true);
      prependChildNode(map);
    }
    map->setTexture(NewImageTexture(image, TextureRoom::Own).release());
  }
  // Pixels that fall on the window's own are copied, others are mixed of four each.
  void PlaceMap(const QMatrix4x4& matrix, double pixels) {
    QRectF area = matrix.mapRect(kMapArea);
    const QSizeF size = map->texture()->textureSize() / pixels;
    const QSizeF rest = (area.size() - size) * pixels;
    const bool fits = std::abs(rest.width()) < 1 && std::abs(rest.height()) < 1;
    if (fits)
      area = {std::round(area.x() * pixels) / pixels, std::round(area.y() * pixels) / pixels, size.width(),
              size.height()};
    map->setFiltering(fits ? QSGTexture::Nearest : QSGTexture::Linear);
    map->setRect(area);
  }
  void RemoveMap() {
    delete map;
    map = nullptr;
  }

  QSGTransformNode* world = new QSGTransformNode;
  QSGNode* sprites = nullptr;
  QSGImageNode* map = nullptr;
};

}  // namespace

double StageView::SecondsSinceLast() {
  const double now = GameClock().GameTime(), seconds = now - lastTime_;
  lastTime_ = now;
  return std::max(seconds, 0.);
}

double StageView::CanvasScale() const {
  return std::max(width() / kCanvasWidth, height() / kCanvasHeight);
}

void StageView::FetchMap(const std::string& name) {
  mapName_ = name;
  mapScale_ = PixelScale();
  const Picture* picture = GamePictures().Find("Map/" + name);
  if (!picture) {
    hasMap_ = false;
    return update();
  }
  // No finer than the window can show it.
  const QSize size = (kMapArea.size() * std::min(1., mapScale_)).toSize();
  PictureReader::Get().Read(*picture, size, [stage = QPointer(this), name](const QImage& image) {
    if (!stage || stage->mapName_ != name) return;
    stage->map_ = image.convertToFormat(QImage::Format_RGB32);
    Shade(stage->map_);
    stage->hasMap_ = true;
    stage->update();
  });
}

void StageView::Expect(const std::string& path) {
  for (const char* part : {"", "/Body"})  // large monsters are drawn in parts
    if (const Picture* picture = GamePictures().Find(path + part))
      Atlas().Expect(*picture, PixelScale() * kFigureSize / picture->scale);
}

void StageView::Collect() {
  sprites_.Clear();
  if (!Engine::IsRunning()) return;
  WorldView& view = GameWorldView();
  if (view.Map() != mapName_ || PixelScale() != mapScale_) FetchMap(view.Map());
  for (const std::string& path : view.TakeExpected()) Expect(path);
  const double seconds = SecondsSinceLast();
  const WorldView::Frame frame = view.CurrentFrame();
  const double half = (width() / 2 - kIcons) / CanvasScale(), middle = kCanvasWidth / 2 - frame.shift.x;
  sprites_.left = (middle - half) / frame.size;
  sprites_.right = (middle + half) / frame.size;
  view.CollectWorld(seconds, sprites_);
  numbers_.Draw(sprites_);
  const Vec2 offset = view.ShakeOffset() - Vec2{0, view.Lift(seconds, height())};
  if (std::exchange(offset_, offset) != offset) update();
  if (std::exchange(frame_, frame) != frame_) update();
}

QSGNode* StageView::updatePaintNode(QSGNode* old, UpdatePaintNodeData* data) {
  auto* stage = static_cast<StageNode*>(old);
  if (!stage) {
    stage = new StageNode;
    if (map_.isNull()) mapName_.clear();  // the graphics card has lost it
  }
  if (!map_.isNull()) stage->ShowMap(*window(), std::exchange(map_, {}));
  if (!hasMap_) stage->RemoveMap();

  QSGNode* sprites = SpriteItem::updatePaintNode(stage->sprites, data);
  if (!stage->sprites) stage->world->appendChildNode(stage->sprites = sprites);
  const double scale = CanvasScale();
  QMatrix4x4 matrix;
  matrix.translate(float(width() / 2), float(height() / 2));
  matrix.scale(float(scale));
  matrix.translate(float(offset_.x - kCanvasWidth / 2), float(offset_.y - kCanvasHeight / 2));
  matrix.translate(float(frame_.shift.x), float(frame_.shift.y));
  matrix.scale(float(frame_.size));
  stage->world->setMatrix(matrix);
  if (stage->map) stage->PlaceMap(matrix, PixelScale());
  return stage;
}

void FigureItem::Collect() {
  sprites_.Clear();
  if (!Engine::IsRunning() || !widget_) return;
  GameWorldView().CollectFigures(
      *widget_, Affine::Shift({width() / 2, height()}) * Affine::Stretch({zoom_, zoom_}), sprites_);
}

}  // namespace Tessera
