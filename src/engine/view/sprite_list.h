// The pictures that make up a view, from back to front. Renderers add to it; a window draws it in one go.
#pragma once

#include <vector>

#include "engine/vec2.h"
#include "engine/view/affine.h"
#include "engine/view/picture.h"

namespace Tessera {

struct Sprite {
  const Picture* picture;
  Affine place;  // from the picture's drawing space to the canvas
  Colour tint;
  float white = 0;       // 0 to 1: how far the picture is turned to plain white
  bool isLight = false;  // adds its light to what lies below
};

struct SpriteList {
  std::vector<Sprite> ground;    // shadows and marks: below everything that stands
  std::vector<Sprite> standing;  // in the order in which it is drawn

  void Clear() {
    ground.clear();
    standing.clear();
  }
};

// A soft dark disc, one unit wide, that the window paints itself.
extern const Picture kSoftShadow;

}  // namespace Tessera
