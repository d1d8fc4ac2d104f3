// The pictures that make up a view, from back to front. Renderers add to it; a window draws it in one go.
#pragma once

#include <array>
#include <functional>
#include <limits>
#include <string>
#include <vector>

#include "engine/vec2.h"
#include "engine/view/affine.h"
#include "engine/view/picture.h"

namespace Tessera {

struct Sprite {
  const Picture* picture;
  Affine place;          // from the picture's drawing space to the canvas
  Colour tint;           // what is wholly transparent is only read ahead
  float white = 0;       // 0 to 1: how far the picture is turned to plain white
  bool isLight = false;  // adds its light to what lies below
};

struct SpriteList {
  std::vector<Sprite> ground;    // shadows and marks: below everything that stands
  std::vector<Sprite> standing;  // in the order in which it is drawn
  std::vector<Sprite> above;     // light over the whole crowd
  std::vector<Sprite> raised;    // whoever casts, and small numbers
  std::vector<Sprite> front;     // the little that passes before him, all speech and the number that counts

  // From back to front.
  std::array<const std::vector<Sprite>*, 5> Lists() const {
    return {&ground, &standing, &above, &raised, &front};
  }

  // A text in the game's letters, its contour around it, standing on the middle of its lower edge. The window
  // sets it.
  std::function<const Picture*(const std::string& text, int size)> pictureOfText;
  // A speech bubble that is large enough for the text and shows its first letters; its tip is a picture of
  // its own, so that the bubble can stand more to one side.
  std::function<const Picture*(const std::string& text, int letters)> pictureOfSpeech;
  const Picture* speechTip = nullptr;
  // From where to where nothing hides the canvas. Bubbles keep within it.
  double left = -std::numeric_limits<double>::infinity(), right = std::numeric_limits<double>::infinity();

  void Clear() {
    ground.clear();
    standing.clear();
    above.clear();
    raised.clear();
    front.clear();
  }
};

// Pictures that the window paints itself, one unit large: a soft dark disc, and a white bar with round ends.
extern const Picture kSoftShadow;
extern const Picture kBar;

}  // namespace Tessera
