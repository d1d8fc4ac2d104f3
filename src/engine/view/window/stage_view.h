// Two Qt Quick items: StageView shows the whole world behind the screens, and FigureItem the figures that
// belong to one widget of a screen.
#pragma once

#include <QImage>

#include "engine/scene_object.h"
#include "engine/vec2.h"
#include "engine/view/window/number_painter.h"
#include "engine/view/window/sprite_item.h"
#include "engine/view/world_view.h"

namespace Tessera {

// Shows the world: landscape, units, effects and damage numbers. The canvas of WorldView, 1080 x 1920 pixels,
// is enlarged until it fills the item.
class StageView final : public SpriteItem {
 public:
  StageView();
  void Collect() override;

 protected:
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

 private:
  // Returns the game time since the last call.
  double SecondsSinceLast();
  // Returns the item's units per canvas pixel. The canvas always fills the item: the higher the item, the
  // more is cut off at the sides.
  double CanvasScale() const;
  double CanvasPixels() const;  // device pixels per canvas pixel
  // Reads a landscape. The previous one stays visible until the new one is there. If there is no landscape
  // with this name, the previous one disappears at once.
  void FetchMap(const std::string& name);
  void Expect(const std::string& path);

  NumberPainter numbers_;
  double lastTime_ = 0;
  Vec2 offset_;  // of the whole picture, in canvas pixels
  WorldView::Frame frame_;
  std::string mapName_;
  double mapScale_ = 0;
  QImage map_;  // only until it is first drawn
  bool hasMap_ = false;
};

// Shows the figures that belong to one widget. They stand on the middle of the item's lower edge.
class FigureItem : public SpriteItem {
  Q_OBJECT
  Q_PROPERTY(double zoom MEMBER zoom_)  // canvas pixels per art unit

 public:
  using SpriteItem::SpriteItem;
  void SetWidget(SceneObject* widget) { widget_ = widget; }
  void Collect() override;

 private:
  Handle<SceneObject> widget_;
  double zoom_ = 1;
};

}  // namespace Tessera
