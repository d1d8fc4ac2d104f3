// A painted text in the scene graph. It is aligned to the pixels of the window, so that its letters stay
// sharp, for example while a list scrolls. Texts that are rotated or scaled aren't aligned.
#pragma once

#include <QSGTransformNode>

#include "engine/canvas/window/picture_node.h"

namespace Tessera {

class TextNode final : public QSGTransformNode {
 public:
  TextNode();
  // Called for each frame, once all items have their places.
  void preprocess() override;

  PictureNode picture;
  QPointF corner;           // upper left corner of the picture, relative to the item
  double pixels = 1;        // pixels of the picture per unit of the item
  double windowPixels = 1;  // device pixels per logical pixel of the window
};

}  // namespace Tessera
