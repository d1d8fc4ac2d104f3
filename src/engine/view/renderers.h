// Renderers define how an object in the world, or a figure on a screen, looks. StageView and FigureItem draw
// them. Without a window, nothing is drawn.
//
// A figure stands at the position of its object. Fighters face left unless they are mirrored, for example by
// a negative horizontal scale.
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

// Base class of all renderers. In the world, objects lower on the screen are drawn in front of others with
// the same Order.
class Renderer : public Component {
 public:
  // Drawing order. Within a SortingGroup, parts with a higher value are in front. Outside of groups, the
  // value counts like SortingGroup::Order.
  int Order = 0;
  Colour Tint;
  // How white the figure is, 0 to 1, for example after a hit. It also squashes the figure a little.
  double Flash = 0;
  // Offset in units, to the side and up, for jumps and falls. The shadow stays on the ground.
  Vec2 Shift;

  // Adds the sprites. `place` maps art units to the canvas; `tint` includes the opacity of the parents.
  virtual void Draw(const Affine& place, Colour tint, SpriteList& out) const = 0;

  void OnReturnToPool() override;

 protected:
  Affine Shifted() const;
};

// A picture that stands on its origin. It moves with the clips of an Animator in its object or a parent.
class SpriteRenderer : public Renderer {
 public:
  std::string Picture;
  Vec2 Stretch{1, 1};  // around the picture's origin
  double Turn = 0;     // degrees, about a point at half the picture's height
  // Width of the soft shadow on the ground, in units. 0 for no shadow.
  double ShadowWidth = 0;

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;

 private:
  // Some figures, such as bosses, are drawn in up to three layers, of which the back and the front one swing.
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

// A small bar above a unit that shows its remaining HP.
class GaugeRenderer : public Renderer {
 public:
  double Share = 1;  // 0 to 1
  double Trail = 0;  // 0 to 1: end of the white part, which shows the HP lost just now
  Colour Fill{.34f, .84f, .24f};
  double Width = 1.4;  // units

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
};

// A name or a few words above a unit. The tint colours the letters; their contour stays dark. A mirrored
// parent doesn't mirror the text.
class LabelRenderer : public Renderer {
 public:
  std::string Text;
  int Size = 42;  // of the letters, in art units

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;
};

// A speech bubble. Its tip points to the object's position.
class SpeechRenderer : public Renderer {
 public:
  std::string Text;
  int Letters = 0;    // number of letters shown so far
  double ToLeft = 0;  // 0: the bubble extends to the right of its tip, 1: to the left, if there is room

  void Draw(const Affine& place, Colour tint, SpriteList& out) const override;
  void OnReturnToPool() override;
};

// Draws its object with all children at one depth, so that the parts and labels of a unit don't mix with
// those of its neighbours. The movement of the group is smoothed.
class SortingGroup : public Component {
 public:
  // Among groups that aren't raised, those with a higher value are in front, wherever they stand.
  int Order = 0;
  // Draws the group in front of the crowd and nearly all effects for `seconds`.
  void RaiseFor(double seconds);
  bool IsRaised() const;
  // Offset of the picture from the object's position, in units. It keeps fighters at one spot from hiding
  // each other.
  Vec2 PictureOffset;
  // Offset for a jolt, in units. It is added without smoothing.
  Vec2 Jolt;
  // Mirrors the group. Its texts and HP bars stay readable.
  bool IsTurned = false;
  // Moves the drawn position of the group towards that of its object, and returns it. Call this once per
  // frame, with the seconds since the last frame.
  Vec2 SmoothPosition(double seconds);
  void OnEnable() override { isNew_ = true; }
  void OnReturnToPool() override;

 private:
  Vec2 shown_;
  bool isNew_ = true;
  double raisedUntil_ = 0;  // game time
};

// Adds a soft shadow around the origin of `place`. `width` is in the units of `place`.
void AddShadow(const Affine& place, double width, float strength, SpriteList& out);
// Returns the transformation that squashes a figure after a hit. `flash` is the value of Renderer::Flash.
Affine Squash(double flash);

}  // namespace Tessera
