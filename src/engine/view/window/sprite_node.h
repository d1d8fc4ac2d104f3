// All sprites of a view as one piece of geometry.
#pragma once

#include <QSGGeometryNode>

#include "engine/view/sprite_list.h"
#include "engine/view/window/picture_atlas.h"

namespace Tessera {

class SpriteNode : public QSGGeometryNode {
 public:
  explicit SpriteNode(PictureAtlas& atlas);
  void Show(const SpriteList& sprites);

 private:
  struct Corner;
  // False when a picture found no room in the atlas.
  bool Write(const SpriteList& sprites, size_t most);
  void WriteSprite(const Sprite& sprite, QRect place, Corner* corners) const;

  PictureAtlas& atlas_;
  QSGGeometry geometry_;
};

}  // namespace Tessera
