// The items that show the engine's figures: the whole world behind the screens, and single figures between
// their widgets. Both draw anew in every frame while they are visible.
#pragma once

#include <QQuickItem>

#include "engine/scene_object.h"
#include "engine/view/sprite_list.h"
#include "engine/view/window/number_painter.h"

namespace Tessera {

class SpriteItem : public QQuickItem {
 public:
  explicit SpriteItem(QQuickItem* parent = nullptr);

 protected:
  void itemChange(ItemChange change, const ItemChangeData& data) override;

  SpriteList sprites_;

 private:
  QMetaObject::Connection frames_;
};

// The battle: landscape, units, effects and damage numbers. Fills itself with the canvas of 1080 x 1920.
class StageView : public SpriteItem {
 public:
  using SpriteItem::SpriteItem;

 protected:
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

 private:
  // Game time since the last call.
  double SecondsSinceLast();

  NumberPainter numbers_;
  double lastTime_ = 0;
};

// The figures below one object of a screen; their ground is the middle of the item's lower edge.
class FigureItem : public SpriteItem {
  Q_OBJECT
  Q_PROPERTY(double zoom MEMBER zoom_)  // canvas pixels for each art unit

 public:
  using SpriteItem::SpriteItem;
  void SetWidget(SceneObject* widget) { widget_ = widget; }

 protected:
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

 private:
  Handle<SceneObject> widget_;
  double zoom_ = 1;
};

}  // namespace Tessera
