// The items that show the engine's figures: the whole world behind the screens, and single figures between
// their widgets.
#pragma once

#include <QImage>

#include "engine/scene_object.h"
#include "engine/vec2.h"
#include "engine/view/window/number_painter.h"
#include "engine/view/window/sprite_item.h"
#include "engine/view/world_view.h"

namespace Tessera {

// The battle: landscape, units, effects and damage numbers. Fills itself with the canvas of 1080 x 1920.
class StageView final : public SpriteItem {
 public:
  StageView();
  void Collect() override;

 protected:
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

 private:
  // Game time since the last call.
  double SecondsSinceLast();
  // The canvas fills the item, which shows less of its sides the higher it is.
  double CanvasScale() const;
  double CanvasPixels() const;  // of the window, for each of the canvas
  // The landscape before stays until the new one has been read.
  void FetchMap(const std::string& name);
  void Expect(const std::string& path);

  NumberPainter numbers_;
  double lastTime_ = 0;
  Vec2 offset_;  // of the whole picture, in canvas pixels
  WorldView::Frame frame_;
  std::string mapName_;
  double mapScale_ = 0;
  QImage map_;  // until it is on the graphics card
  bool hasMap_ = false;
};

// The figures below one object of a screen; their ground is the middle of the item's lower edge.
class FigureItem : public SpriteItem {
  Q_OBJECT
  Q_PROPERTY(double zoom MEMBER zoom_)  // canvas pixels for each art unit

 public:
  using SpriteItem::SpriteItem;
  void SetWidget(SceneObject* widget) { widget_ = widget; }
  void Collect() override;

 private:
  Handle<SceneObject> widget_;
  double zoom_ = 1;
};

}  // namespace Tessera
