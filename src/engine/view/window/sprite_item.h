// An item that shows figures of the game. Writes its sprites after each step of the game while it can be
// seen, and is drawn again only when they have changed.
#pragma once

#include <QPointer>
#include <QQuickItem>

#include "engine/view/sprite_list.h"
#include "engine/view/window/sprite_node.h"

namespace Tessera {

class SpriteItem : public QQuickItem {
 public:
  explicit SpriteItem(QQuickItem* parent = nullptr);
  ~SpriteItem() override;

  // Lists the sprites of this step.
  virtual void Collect() = 0;
  void Write(PictureAtlas& atlas);
  // Whether all that it shows can be drawn as large as it stands here, or no more is coming.
  bool IsReady() const;

 protected:
  void itemChange(ItemChange change, const ItemChangeData& data) override;
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

  // Pixels of the window for each of the item's own.
  double PixelScale() const;

  PictureAtlas& Atlas() { return *atlas_; }

  SpriteList sprites_;
  double detail_ = 1;  // pixels of its pictures for each of the window that they cover

 private:
  void SetAtlas(PictureAtlas* atlas);

  QPointer<PictureAtlas> atlas_;
  std::vector<SpriteCorner> corners_, before_;
  bool isWhole_ = false;
};

}  // namespace Tessera
