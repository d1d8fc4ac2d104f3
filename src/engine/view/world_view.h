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
// How large everything in the world is beside its field: small enough that a crowd leaves its faces free.
constexpr double kFigureSize = .78;
// How much nearer the picture is than one of the whole field.
constexpr double kNearness = 1.1;

// The field reaches from (-6.5,-4) to (6.5,4). Its canvas is larger than the window, which shows the part
// around the hero.
Vec2 WorldToCanvas(Vec2 position);
// Things farther up the field look smaller.
double SizeAtDepth(double y);

class WorldView {
 public:
  WorldView() { SetMap(""); }

  // The landscape behind everything, by the name of its map.
  void SetMap(std::string_view map, bool isWholeInSight = false);
  const std::string& Map() const { return map_; }
  // The pictures of what will soon be here, by their paths. A window has them read.
  void Expect(const std::vector<std::string>& pictures);
  std::vector<std::string> TakeExpected() { return std::exchange(expected_, {}); }
  // How many pictures a window was asked for, and how many of them, from the first on, it has read.
  struct Reading {
    size_t wanted = 0, there = 0;
  };
  // Tells, whenever it is asked, whether all are there that were wanted when it was made.
  auto WhenRead() const {
    return [this, wanted = reading_.wanted] { return reading_.there >= wanted; };
  }
  void SetPicturesRead(Reading reading) { reading_ = reading; }
  // A jolt of the whole picture: about .2 for a heavy hit, 1 for a falling boss. It fades by itself.
  void Shake(double strength);
  // How far a jolt moves the picture now, in canvas pixels.
  Vec2 ShakeOffset() const;

  // --- The camera

  // It comes to him within that time, and stays with him: he is in the middle wherever there is ground
  // around.
  void Follow(const SceneObject& whom, double blendSeconds);
  // It goes back until the whole field is in sight, and stays there until the land changes.
  void ShowWholeField() { isWholeInSight_ = true; }
  // How large the picture is, once it rests.
  double SizeAtRest() const { return isWholeInSight_ ? 1 / kNearness : 1; }
  // While a panel covers the window from `edge` down, the fight is seen above it. 0 when nothing does.
  void KeepAbove(double edge) { coveredFrom_ = edge; }
  bool IsKeptAbove() const { return coveredFrom_ > 0; }
  // Moves it by `seconds`. The window is `height` high for each 1080 of its width.
  void MoveCamera(double seconds, double height);
  // How far a panel has lifted the picture.
  double Lift() const { return lift_; }

  // Brings the picture nearer to a place of the field, by a share of its size, and back again.
  struct Approach {
    double nearer, inSeconds, staySeconds, outSeconds;
  };
  void LookAt(Vec2 place, const Approach& approach);
  // From the middle of the field to where icons begin to cover the picture, and up to where names and bars
  // do. Without end while it follows the hero.
  double HalfInSight() const;
  double HighestInSight() const;
  // What a point of the canvas is multiplied by and moved by now.
  struct Frame {
    double size = 1;
    Vec2 shift;
    friend bool operator==(const Frame&, const Frame&) = default;
    Vec2 operator()(Vec2 point) const { return point * size + shift; }
  };
  Frame CurrentFrame() const;
  // Where the landscape lies on the canvas.
  struct Area {
    Vec2 from, to;
  };
  const Area& Ground() const { return ground_; }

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
  Vec2 WithinGround(Vec2 middle, double size) const;
  Frame Rest() const;
  Frame Nearer() const;
  void Walk(SceneObject& object, Affine place, double opacity, const Figure* group);
  void DrawFigures(SpriteList& out);

  std::string map_;
  std::vector<std::string> expected_;
  Reading reading_;
  Area ground_;
  double shakeStrength_ = 0, shakeStart_ = 0;
  Handle<const SceneObject> followed_;
  double blendSeconds_ = 1;
  // It follows in two steps, so that it sets off and stops softly. Places of the field.
  Vec2 goal_, way_, middle_;
  bool isWholeInSight_ = false;
  double size_ = 1;
  double coveredFrom_ = 0, lift_ = 0, scale_ = 1;
  Approach approach_{};
  double approachStart_ = 0;
  Frame approachFrom_, approachTo_;  // beside the picture at rest
  double seconds_ = 0;
  int groups_ = 0;
  std::vector<Figure> figures_;  // kept between frames for its memory
};

WorldView& GameWorldView();

}  // namespace Tessera
