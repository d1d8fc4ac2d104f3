#include "engine/view/window/stage_view.h"

#include <QQuickWindow>
#include <QSGTransformNode>
#include <algorithm>
#include <cmath>
#include <memory>
#include <utility>
#include <vector>

#include "engine/canvas/window/picture_node.h"
#include "engine/engine.h"
#include "engine/view/window/image_texture.h"
#include "engine/view/window/picture_reader.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

// Rows of the landscape, which gets darker towards the bars at the top and bottom. This keeps their text
// readable.
struct Row {
  double y, darkness;
};
std::vector<Row> RowsOf(double height, double scale) {
  constexpr double kTop = 330, kBottom = 600;
  constexpr int kSteps = 8;
  std::vector<Row> rows;
  for (int i = 0; i <= kSteps; ++i) {
    const double way = double(i) / kSteps, darkness = std::pow(1 - way, 1.6);
    rows.push_back({way * kTop * scale, darkness});
    rows.push_back({height - way * kBottom * scale, darkness});
  }
  std::ranges::sort(rows, {}, &Row::y);
  return rows;
}

struct StageNode : QSGNode {
  StageNode() { appendChildNode(world); }
  void ShowMap(const QImage& image) {
    if (!map) prependChildNode(map = new PictureNode(true));
    texture = NewImageTexture(image, TextureRoom::Own);
    shown = {};
  }
  // Draws only the visible part of the landscape. If its pixels match the device pixels, they are copied;
  // otherwise they are interpolated.
  void PlaceMap(QRectF area, double pixels, QSizeF window, double scale) {
    const QSizeF size = texture->textureSize(), rest = area.size() * pixels - size;
    const bool fits = std::abs(rest.width()) < 1 && std::abs(rest.height()) < 1;
    if (fits) area.setSize(size / pixels);
    if (std::exchange(shown, area) == area) return;
    texture->setFiltering(fits ? QSGTexture::Nearest : QSGTexture::Linear);
    const QRectF seen = area & QRectF(QPointF(), window);
    const auto corner = [&](double x, const Row& row) {
      const auto light = [&](double least) { return uchar(255 * (1 - row.darkness * (1 - least)) + .5); };
      const double y = std::clamp(row.y, seen.top(), seen.bottom());
      return PictureCorner{float(x),
                           float(y),
                           float((x - area.x()) / area.width() * size.width()),
                           float((y - area.y()) / area.height() * size.height()),
                           light(.35),
                           light(.3),
                           light(.5),
                           255};
    };
    const std::vector<Row> rows = RowsOf(window.height(), scale);
    std::vector<PictureCorner> corners;
    for (size_t i = 1; i < rows.size(); ++i)
      AddRectangle(corners, corner(seen.left(), rows[i - 1]), corner(seen.right(), rows[i]));
    map->Set(texture, {QPoint(), texture->textureSize()}, corners);
  }
  void RemoveMap() {
    delete map;
    map = nullptr;
  }

  QSGTransformNode* world = new QSGTransformNode;
  QSGNode* sprites = nullptr;
  PictureNode* map = nullptr;
  std::shared_ptr<QSGTexture> texture;
  QRectF shown;
};

}  // namespace

// Requests the pictures of figures at a slightly lower resolution than the usual view needs. This saves room
// in the texture and is hardly visible.
StageView::StageView() {
  detail_ = 1 / kUsualZoom;
}

double StageView::SecondsSinceLast() {
  const double now = GameClock().GameTime(), seconds = now - lastTime_;
  lastTime_ = now;
  return std::max(seconds, 0.);
}

double StageView::CanvasScale() const {
  return std::max(width() / kCanvasWidth, height() / kCanvasHeight);
}

double StageView::CanvasPixels() const {
  return PixelScale() * CanvasScale();
}

void StageView::FetchMap(const std::string& name) {
  mapName_ = name;
  mapScale_ = CanvasPixels();
  const Picture* picture = GamePictures().Find("Map/" + name);
  if (!picture) {
    hasMap_ = false;
    return update();
  }
  // Limits the resolution to what the window can show.
  const auto& [from, to] = GameWorldView().Ground();
  const double shown = mapScale_ * GameWorldView().SizeAtRest() * (to.x - from.x);
  const double pixels = std::min(shown, double(picture->width)) / picture->width;
  const QSize size = (QSizeF(picture->width, picture->height) * pixels).toSize();
  PictureReader::Get().Read(*picture, size, [stage = QPointer(this), name](const QImage& image) {
    if (!stage || stage->mapName_ != name) return;
    stage->map_ = image;
    stage->hasMap_ = true;
    stage->update();
  });
}

void StageView::Expect(const std::string& path) {
  for (const char* part : {"", "/Body"})  // some monsters are drawn in layers
    if (const Picture* picture = GamePictures().Find(path + part))
      Atlas().Expect(*picture, PixelScale() * kFigureSize / picture->scale);
}

void StageView::Collect() {
  sprites_.Clear();
  if (!Engine::IsRunning()) return;
  WorldView& view = GameWorldView();
  if (view.Map() != mapName_ || CanvasPixels() != mapScale_) FetchMap(view.Map());
  for (const std::string& path : view.TakeExpected()) Expect(path);
  const double seconds = SecondsSinceLast();
  view.MoveCamera(seconds, height());
  const WorldView::Frame frame = view.CurrentFrame();
  const double half = (width() / 2 - kIcons) / CanvasScale(), middle = kCanvasWidth / 2 - frame.shift.x;
  sprites_.left = (middle - half) / frame.size;
  sprites_.right = (middle + half) / frame.size;
  view.CollectWorld(seconds, sprites_);
  numbers_.Draw(sprites_);
  const Vec2 offset = view.ShakeOffset() - Vec2{0, view.Lift()};
  if (std::exchange(offset_, offset) != offset) update();
  if (std::exchange(frame_, frame) != frame_) update();
}

QSGNode* StageView::updatePaintNode(QSGNode* old, UpdatePaintNodeData* data) {
  auto* stage = static_cast<StageNode*>(old);
  if (!stage) {
    stage = new StageNode;
    if (map_.isNull()) mapName_.clear();  // reads the landscape again if the graphics card has lost it
  }
  if (!map_.isNull()) stage->ShowMap(std::exchange(map_, {}));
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
  // Aligns the landscape with the device pixels and moves the figures by the same amount. Otherwise they
  // would tremble on the ground.
  const auto& [from, to] = GameWorldView().Ground();
  const double pixels = PixelScale();
  const QPointF corner = matrix.map(QPointF(from.x, from.y));
  const QPointF whole(std::round(corner.x() * pixels) / pixels, std::round(corner.y() * pixels) / pixels);
  QMatrix4x4 step;
  step.translate(float(whole.x() - corner.x()), float(whole.y() - corner.y()));
  matrix = step * matrix;
  stage->world->setMatrix(matrix);
  const QRectF area = matrix.mapRect(QRectF(QPointF(from.x, from.y), QPointF(to.x, to.y)));
  if (stage->map) stage->PlaceMap(area, pixels, size(), scale);
  return stage;
}

void FigureItem::Collect() {
  sprites_.Clear();
  if (!Engine::IsRunning() || !widget_) return;
  GameWorldView().CollectFigures(
      *widget_, Affine::Shift({width() / 2, height()}) * Affine::Stretch({zoom_, zoom_}), sprites_);
}

}  // namespace Tessera
