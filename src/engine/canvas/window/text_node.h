// The picture of a text in the scene graph. It lies on whole pixels of the window, wherever the items above
// it stand just now: beside them all letters get soft. So lists stay sharp while they scroll.
#pragma once

#include <QSGTransformNode>

#include "engine/canvas/window/picture_node.h"

namespace Tessera {

class TextNode final : public QSGTransformNode {
 public:
  TextNode();
  // Called for each picture of the window, when all items have their places.
  void preprocess() override;

  PictureNode picture;
  QPointF corner;           // of the picture, in the text's item
  double pixels = 1;        // of the picture, for each unit of the item
  double windowPixels = 1;  // real ones for each of the window's own
};

}  // namespace Tessera
