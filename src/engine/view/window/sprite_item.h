// An item that shows figures of the game. While it is visible, it writes its sprites after each step of the
// game. If they have changed, it asks to be drawn again.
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

  // Fills `sprites_` with what the item shows after this step.
  virtual void Collect() = 0;
  void Write(PictureAtlas& atlas);
  // Whether all pictures of the item are available in the resolution that it needs. Also true if no picture
  // at all is being read.
  bool IsReady() const;

 protected:
  void itemChange(ItemChange change, const ItemChangeData& data) override;
  QSGNode* updatePaintNode(QSGNode* node, UpdatePaintNodeData*) override;

  // Returns the device pixels per unit of the item.
  double PixelScale() const;

  PictureAtlas& Atlas() { return *atlas_; }

  SpriteList sprites_;
  double detail_ = 1;  // factor on the resolution of the pictures

 private:
  void SetAtlas(PictureAtlas* atlas);

  QPointer<PictureAtlas> atlas_;
  std::vector<SpriteCorner> corners_, before_;
  bool isWhole_ = false;
};

}  // namespace Tessera
