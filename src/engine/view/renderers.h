// What an object in the world, or a figure on a screen, looks like. Renderers only hold state; the stage view
// and the figures between widgets draw it, and without a window nobody does.
//
// Figures stand on their object's place and face left; a parent with a horizontal scale of -1 turns them.
#pragma once

#include <string>
#include <string_view>

#include "engine/component.h"
#include "engine/vec2.h"
#include "engine/view/affine.h"
#include "engine/view/picture.h"
#include "engine/view/sprite_list.h"

namespace Tessera {

class Animator;

// Base of everything that can be drawn. Within the world, what stands lower on the screen is drawn later.
class Renderer : public Component {
 public:
  // Within a group: above 0 in front of its other parts, below 0 behind them. What stands by itself is drawn
  // in front of whatever has a lower one, wherever it stands.
  int Order = 0;
  Colour Tint;
  // 0 to 1: how far the picture is turned to plain white, when something was hit. The figure also winces.
  double Flash = 0;
  // Units to the side and up: jumping, falling. The shadow stays on the ground.
  Vec2 Shift;

  // Adds the pictures; `place` leads from art units to the canvas, `tint` has the parents' opacity.
  virtual void Draw(const Affine& place, Colour tint, SpriteList& out) const = 0;

  void OnReturnToPool() override;

 protected:
  Affine Shifted() const;
};

// One picture standing on its origin. With an Animator beside it or above it, it moves as its clips say.
class SpriteRenderer : public Renderer {
 public:
  std::string Picture;
  Vec2 Stretch{1, 1};  // around the picture's origin
  double Turn = 0;     // degrees about its middle
  // Casts a soft shadow of this width on the ground, in units; 0 casts none.
  double ShadowWidth = 0;

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;

 private:
  // Bosses are drawn in three layers, of which two swing.
  struct Layers {
    std::string name;
    const Tessera::Picture *whole = nullptr, *back = nullptr, *body = nullptr, *front = nullptr;
    Vec2 backPivot, frontPivot;
  };
  void FindLayers() const;

  mutable Layers layers_;  // of the picture that was drawn last
};

// A mark on the ground, below everything that stands.
class GroundRenderer : public Renderer {
 public:
  std::string Picture;
  double Width = 1;  // units

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
};

// A small bar above a unit: the life it has left.
class GaugeRenderer : public Renderer {
 public:
  double Share = 1;  // 0 to 1
  double Trail = 0;  // what was lost just now shows white up to here
  Colour Fill{.34f, .84f, .24f};
  double Width = 1.4;  // units

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
};

// A name or a few words over a unit. The tint colours the letters, their contour stays dark. A turned parent
// doesn't mirror it.
class LabelRenderer : public Renderer {
 public:
  std::string Text;
  int Size = 42;  // of the letters, in art units

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;
};

// What somebody says, in a bubble whose tip is the object's place.
class SpeechRenderer : public Renderer {
 public:
  std::string Text;
  int Letters = 0;    // said so far
  double ToLeft = 0;  // 0 to 1: how far the bubble stands to the left of its tip, if there is room

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;
};

// Everything below the object with this component stands at one depth: the parts, labels and effects of a
// unit don't mix with those of its neighbours. Its moves are smoothed between the physics steps.
class SortingGroup : public Component {
 public:
  // Above 0 in front of whatever has a lower one, wherever it stands.
  int Order = 0;
  // Draws it over the crowd and all light for a while.
  void RaiseFor(double seconds);
  bool IsRaised() const;
  // Units from its place to where it is shown: fighters who crowd at one spot don't hide each other.
  Vec2 Aside;
  // The same for a jolt, which isn't smoothed.
  Vec2 Jolt;
  // Looks to the other side than its parts say.
  bool IsTurned = false;
  // Where to draw it, `seconds` after the last frame.
  Vec2 SmoothPosition(double seconds);
  void OnEnable() override { isNew_ = true; }
  void OnReturnToPool() override;

 private:
  Vec2 shown_;
  bool isNew_ = true;
  double raisedUntil_ = 0;  // game time
};

// A soft shadow under what stands at `place`, `width` art units wide.
void AddShadow(const Affine& place, double width, float strength, SpriteList& out);
// The wince of a figure that was hit.
Affine Wince(double flash);

}  // namespace Tessera
