// What the world looks like now: all its pictures on the canvas of 1080 x 1920 pixels, from back to front.
#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/component.h"
#include "engine/vec2.h"
#include "engine/view/sprite_list.h"

namespace Tessera {

class Renderer;

constexpr double kCanvasWidth = 1080, kCanvasHeight = 1920;
constexpr double kIcons = 130;  // they stand before both sides of the field
// The art units that stand for one unit of the world within a figure.
constexpr double kUnitPixels = 78;
// How large everything in the world is drawn: small enough that a crowd leaves its faces free.
constexpr double kFigureSize = .78;

// The field reaches from (-6.5,-4) to (6.5,4).
Vec2 WorldToCanvas(Vec2 position);
// Things farther up the field look smaller.
double SizeAtDepth(double y);

class WorldView {
 public:
  // The landscape behind everything, by the name of its map.
  void SetMap(std::string_view map) { map_ = map; }
  const std::string& Map() const { return map_; }
  // The pictures of what will soon be here, by their paths. A window has them read.
  void Expect(const std::vector<std::string>& pictures);
  std::vector<std::string> TakeExpected() { return std::exchange(expected_, {}); }
  // Whether landscape and figures can be drawn: a window says no while it reads pictures.
  bool IsThere() const { return isThere_; }
  void SetThere(bool isThere) { isThere_ = isThere; }
  // A jolt of the whole picture: about .2 for a heavy hit, 1 for a falling boss. It fades by itself.
  void Shake(double strength);
  // How far a jolt moves the picture now, in canvas pixels.
  Vec2 ShakeOffset() const;
  // While a panel covers the canvas from `edge` down, the picture moves up and follows `whom`, so that the
  // fight is seen above it. Without anybody it comes back.
  void KeepAbove(double edge, const SceneObject* whom);
  bool IsKeptAbove() const { return coveredFrom_ > 0; }
  // The same by `seconds` later, on a canvas that is `height` high.
  double Lift(double seconds, double height);

  // Brings the picture nearer to a place of the field, by a share of its size, and back again.
  struct Approach {
    double nearer, inSeconds, staySeconds, outSeconds;
  };
  void LookAt(Vec2 place, const Approach& approach);
  // The place of the field that is seen there, from the middle of the window in canvas pixels.
  Vec2 PlaceAt(Vec2 fromMiddle) const;
  // How much nearer it stays until told otherwise: where few fight, they would look lost on the whole field.
  void StayNearer(double nearer, double lower = 0);  // canvas pixels down
  // From the middle of the field to where icons begin to cover it.
  double HalfInSight() const;
  // And up to where names and bars do; to the left of the field stand the blessings, too.
  double HighestInSight(double left) const;
  // What a point of the canvas is multiplied by and moved by now.
  struct Frame {
    double size = 1;
    Vec2 shift;
    friend bool operator==(const Frame&, const Frame&) = default;
  };
  Frame CurrentFrame() const;

  // Everything with an active Renderer that isn't part of a screen, `seconds` after the last drawing.
  void CollectWorld(double seconds, SpriteList& out);
  // The figures below a widget, standing at `place`, in the order of the tree.
  void CollectFigures(const SceneObject& widget, const Affine& place, SpriteList& out);

 private:
  struct Figure {
    const Renderer* renderer;
    Affine place;
    Colour tint;
    double depth;
    int groupOrder, group;
    bool isRaised;
  };
  void Walk(SceneObject& object, Affine place, double opacity, const Figure* group);
  void DrawFigures(SpriteList& out);

  std::string map_;
  std::vector<std::string> expected_;
  bool isThere_ = true;
  double shakeStrength_ = 0, shakeStart_ = 0;
  double coveredFrom_ = 0, lift_ = 0, liftGoal_ = 0, scale_ = 1;
  Handle<const SceneObject> followed_;
  Approach approach_{};
  double approachStart_ = 0;
  Frame rest_, approachFrom_, approachTo_;
  double seconds_ = 0;
  int groups_ = 0;
  std::vector<Figure> figures_;  // kept between frames for its memory
};

WorldView& GameWorldView();

}  // namespace Tessera
