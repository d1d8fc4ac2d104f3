#include "engine/canvas/window/text_node.h"

#include <cmath>

namespace Tessera {

TextNode::TextNode() {
  setFlag(UsePreprocess);
  appendChildNode(&picture);
}

void TextNode::preprocess() {
  QMatrix4x4 place;
  for (const QSGNode* node = parent(); node; node = node->parent())
    if (node->type() == TransformNodeType)
      place = static_cast<const QSGTransformNode*>(node)->matrix() * place;
  const QPointF now = place.map(corner) * windowPixels;
  const QPointF aUnitOn = place.map(corner + QPointF(1, 0)) * windowPixels - now;

  QMatrix4x4 shift;
  // Align only texts that are neither rotated nor scaled. Others would tremble while they move.
  if (std::abs(aUnitOn.x() - pixels) < .001 && std::abs(aUnitOn.y()) < .001)
    shift.translate(float((std::round(now.x()) - now.x()) / pixels),
                    float((std::round(now.y()) - now.y()) / pixels));
  if (shift != matrix()) setMatrix(shift);
}

}  // namespace Tessera
