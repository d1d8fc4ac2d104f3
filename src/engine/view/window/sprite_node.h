// The scene graph node that draws all sprites of a view, from back to front.
#pragma once

#include <QSGNode>
#include <memory>
#include <vector>

#include "engine/view/sprite_list.h"
#include "engine/view/window/picture_atlas.h"

namespace Tessera {

struct SpriteCorner {
  float x, y, u, v;
  unsigned char red, green, blue, alpha;
  unsigned char white;
  unsigned char unused[3] = {};
  friend bool operator==(const SpriteCorner&, const SpriteCorner&) = default;
};

// Writes four corners for each visible sprite whose pixels have arrived. `scale` is the resolution that the
// pictures should have, in pixels per canvas pixel.
void WriteSprites(const SpriteList& sprites, double scale, PictureAtlas& atlas,
                  std::vector<SpriteCorner>& corners);

class SpriteNode final : public QSGNode {
 public:
  SpriteNode();
  void Show(const std::vector<SpriteCorner>& corners, const std::shared_ptr<AtlasTexture>& texture);

 private:
  class Run;
  std::vector<Run*> runs_;  // every second run can draw sprites that are turning white
};

}  // namespace Tessera
