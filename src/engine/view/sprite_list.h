// The sprites that a view draws. A sprite is a picture with its place and tint.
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
  Affine place;          // maps the picture's drawing space to the view
  Colour tint;           // if fully transparent, the picture isn't drawn, only read in advance
  float white = 0;       // 0 to 1: how white the picture turns; its dark contours stay
  bool isLight = false;  // additive: brightens what is behind it
};

struct SpriteList {
  std::vector<Sprite> ground;    // below all figures: shadows, marks and effects on the ground
  std::vector<Sprite> standing;  // figures and the effects among them, in drawing order
  std::vector<Sprite> above;     // effects in front of the crowd
  std::vector<Sprite> raised;    // the hero, opponents that cast a skill, and small damage numbers
  std::vector<Sprite> front;     // a few effects, speech, and damage numbers of the hero's hits on his target

  // Returns the lists from back to front.
  std::array<const std::vector<Sprite>*, 5> Lists() const {
    return {&ground, &standing, &above, &raised, &front};
  }

  // Returns a text as a picture, in the game's font with a contour, or nullptr if the text is blank.
  // The origin is the middle of its baseline. SpriteItem sets this function.
  std::function<const Picture*(const std::string& text, int size)> pictureOfText;
  // Returns a speech bubble that is large enough for the whole text and shows its first `letters` characters.
  // The tip is a separate picture, so that the bubble can be shifted sideways.
  std::function<const Picture*(const std::string& text, int letters)> pictureOfSpeech;
  const Picture* speechTip = nullptr;
  // Left and right end of the area between the icons at both sides. Speech and damage numbers stay within it
  // if there is room.
  double left = -std::numeric_limits<double>::infinity(), right = std::numeric_limits<double>::infinity();

  void Clear() {
    ground.clear();
    standing.clear();
    above.clear();
    raised.clear();
    front.clear();
  }
};

// Pictures that the window paints itself, one art unit wide: a soft dark disc, and a white bar with round
// ends.
extern const Picture kSoftShadow;
extern const Picture kBar;

}  // namespace Tessera
