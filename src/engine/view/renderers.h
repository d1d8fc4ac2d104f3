// What an object in the world, or a figure on a screen, looks like. Renderers only hold state; the stage view
// and the figures between widgets draw it, and without a window nobody does.
#pragma once

#include <string>
#include <string_view>

#include "engine/scene_object.h"
#include "engine/view/picture.h"

namespace Tessera {

// Base of everything that can be drawn. Within the world, what stands lower on the screen is drawn later.
class Renderer : public Component {
 public:
  // Above 0 in front of everything that stands at the same depth, below 0 behind it.
  int Order = 0;
  Colour Tint;
  // 0 to 1: how far the picture is turned to plain white, when something was hit.
  double Flash = 0;
};

// One picture standing on its origin.
class SpriteRenderer : public Renderer {
 public:
  std::string Picture;
  // Extra stretch, turn and shift around the picture's origin: breathing, lunging, falling.
  Vec2 Stretch{1, 1};
  double Turn = 0;
  Vec2 Shift;
  // Casts a soft shadow of this width on the ground, in units; 0 casts none.
  double ShadowWidth = 0;
};

}  // namespace Tessera
