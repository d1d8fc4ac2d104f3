#include "engine/view/window/stage_view.h"

#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGTransformNode>
#include <algorithm>

#include "engine/engine.h"
#include "engine/view/window/picture_pages.h"
#include "engine/view/window/sprite_node.h"
#include "engine/view/window/text_pictures.h"
#include "engine/view/world_view.h"

namespace Tessera {

namespace {

// The landscape is a little larger than the canvas, so that a jolt shows no edge.
constexpr QRectF kMapArea(-22, -40, kCanvasWidth + 44, kCanvasHeight + 80);

struct StageNode : QSGTransformNode {
  explicit StageNode(PictureAtlas& atlas) : sprites(atlas) {
    sprites.setFlag(QSGNode::OwnedByParent, false);
    appendChildNode(&sprites);
  }
  ~StageNode() override {
    delete map;
    removeAllChildNodes();
  }

  void ShowMap(QQuickWindow& window, const std::string& name) {
    if (name == mapName) return;
    mapName = name;
    delete map;
    map = nullptr;
    const Picture* picture = GamePictures().Find("Map/" + name);
    if (!picture) return;
    map = window.createImageNode();
    map->setTexture(
        window.createTextureFromImage(PicturePages::Get().ImageOf(*picture), QQuickWindow::TextureIsOpaque));
    map->setOwnsTexture(true);
    map->setFiltering(QSGTexture::Linear);
    map->setRect(kMapArea);
    prependChildNode(map);
  }

  SpriteNode sprites;
  QSGImageNode* map = nullptr;
  std::string mapName;
};

}  // namespace

SpriteItem::SpriteItem(QQuickItem* parent) : QQuickItem(parent) {
  setFlag(ItemHasContents);
  sprites_.pictureOfText = &TextPicture;
}

void SpriteItem::itemChange(ItemChange change, const ItemChangeData& data) {
  if (change == ItemSceneChange) {
    disconnect(frames_);
    if (data.window)
      frames_ = connect(data.window, &QQuickWindow::afterAnimating, this, [this] {
        if (isVisible()) update();
      });
  }
  QQuickItem::itemChange(change, data);
}

double StageView::SecondsSinceLast() {
  const double now = GameClock().GameTime(), seconds = now - lastTime_;
  lastTime_ = now;
  return std::max(seconds, 0.);
}

QSGNode* StageView::updatePaintNode(QSGNode* node, UpdatePaintNodeData*) {
  if (!Engine::IsRunning()) {
    delete node;
    return nullptr;
  }
  auto* stage = static_cast<StageNode*>(node);
  PictureAtlas& atlas = PictureAtlas::Of(*window());
  if (!stage) stage = new StageNode(atlas);
  WorldView& view = GameWorldView();
  stage->ShowMap(*window(), view.Map());

  sprites_.Clear();
  view.CollectWorld(SecondsSinceLast(), sprites_);
  numbers_.Draw(sprites_);
  stage->sprites.Show(sprites_);

  const double scale = std::max(width() / kCanvasWidth, height() / kCanvasHeight);
  const Vec2 jolt = view.ShakeOffset();
  QMatrix4x4 matrix;
  matrix.translate(float(width() / 2), float(height() / 2));
  matrix.scale(float(scale));
  matrix.translate(float(jolt.x - kCanvasWidth / 2), float(jolt.y - kCanvasHeight / 2));
  stage->setMatrix(matrix);
  return stage;
}

QSGNode* FigureItem::updatePaintNode(QSGNode* node, UpdatePaintNodeData*) {
  if (!Engine::IsRunning() || !widget_) {
    delete node;
    return nullptr;
  }
  auto* sprites = static_cast<SpriteNode*>(node);
  PictureAtlas& atlas = PictureAtlas::Of(*window());
  if (!sprites) sprites = new SpriteNode(atlas);
  sprites_.Clear();
  GameWorldView().CollectFigures(
      *widget_, Affine::Shift({width() / 2, height()}) * Affine::Stretch({zoom_, zoom_}), sprites_);
  sprites->Show(sprites_);
  return sprites;
}

}  // namespace Tessera
