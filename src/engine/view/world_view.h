// The view of the world: the camera and the sprites. Sprites are placed on a canvas of 1080 x 1920 pixels,
// which StageView enlarges for higher windows.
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
constexpr double kIcons = 130;  // room for the icons at each side of a window that is 1080 wide
// Art units per unit of the world, within a figure.
constexpr double kUnitPixels = 78;
// Scale of figures and effects relative to the field. It is below 1 so that faces stay visible in a crowd.
constexpr double kFigureSize = .78;
// Zoom of the usual view, relative to a view of the whole field.
constexpr double kUsualZoom = 1.1;

// Converts a position in the world to canvas pixels, to which the camera then applies its zoom and shift (see
// WorldView::CurrentFrame).
Vec2 WorldToCanvas(Vec2 position);
// Returns the scale of things at the height `y` of the field. Those farther up look smaller.
double SizeAtDepth(double y);

class WorldView {
 public:
  WorldView() { SetMap(""); }

  // Sets the landscape, by the name of its map, and moves the camera back to the middle of the field. With
  // `isWholeInSight`, the whole field is visible.
  void SetMap(std::string_view map, bool isWholeInSight = false);
  const std::string& Map() const { return map_; }
  // Announces pictures that will soon be shown, by their paths, so that a window can read them in advance.
  void Expect(const std::vector<std::string>& pictures);
  std::vector<std::string> TakeExpected() { return std::exchange(expected_, {}); }
  // Progress of PictureReader: `wanted` pictures have been requested so far, and the first `there` of them
  // have been read.
  struct Reading {
    size_t wanted = 0, there = 0;
  };
  // Returns a condition that is true once all pictures requested up to the last frame have been read.
  auto WhenPicturesLoaded() const {
    return [this, wanted = reading_.wanted] { return reading_.there >= wanted; };
  }
  void SetPicturesRead(Reading reading) { reading_ = reading; }
  // Shakes the picture. `strength` is 1 for the landing of a boss and less for hits. The shaking fades by
  // itself.
  void Shake(double strength);
  // Returns how far the shaking moves the picture now, in canvas pixels.
  Vec2 ShakeOffset() const;

  // --- The camera

  // Makes the camera follow an object. The camera takes about `blendSeconds` to catch up. While the whole
  // field is visible, the camera stays at the middle of the field.
  void Follow(const SceneObject& whom, double blendSeconds);
  // Zooms out to the whole field, which then stays visible until the next SetMap().
  void ShowWholeField() { isWholeInSight_ = true; }
  // Returns the zoom that the camera has or moves towards. The zoom that LookAt() adds isn't included.
  double SizeAtRest() const { return isWholeInSight_ ? 1 / kUsualZoom : 1; }
  // Lifts the picture so that the fight stays visible above a panel. `edge` is about where the panel begins,
  // in pixels from the top of a window 1080 wide. 0 if there is no panel.
  void KeepAbove(double edge) { coveredFrom_ = edge; }
  bool IsKeptAbove() const { return coveredFrom_ > 0; }
  // Advances the camera by `seconds`. `height` is the window's height if its width counts as 1080.
  void MoveCamera(double seconds, double height);
  // Returns how far KeepAbove() has lifted the picture, in canvas pixels.
  double Lift() const { return lift_; }

  // Describes how LookAt() zooms in on a place of the field and out again. `nearer` is the share by which the
  // picture is enlarged.
  struct Zoom {
    double nearer, inSeconds, staySeconds, outSeconds;
  };
  void LookAt(Vec2 place, const Zoom& approach);
  // Return the distances in units from the middle of the field to the icons at the sides, and up to the names
  // and HP bars. Infinite unless the whole field is visible.
  double VisibleHalfWidth() const;
  double VisibleTop() const;
  // The zoom and shift that the camera applies to points of the canvas.
  struct Frame {
    double size = 1;
    Vec2 shift;
    friend bool operator==(const Frame&, const Frame&) = default;
    Vec2 operator()(Vec2 point) const { return point * size + shift; }
  };
  Frame CurrentFrame() const;
  // The area that the landscape covers, in canvas pixels.
  struct Area {
    Vec2 from, to;
  };
  const Area& Ground() const { return ground_; }

  // Adds the sprites of all active objects that aren't part of a screen. `seconds` is the time since the last
  // call.
  void CollectWorld(double seconds, SpriteList& out);
  // Adds the figures among the descendants of a widget, standing at `place`. They are sorted by
  // Renderer::Order, then in the order of the tree.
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
  Frame BaseFrame() const;
  Frame LookAtFrame() const;
  void Walk(SceneObject& object, Affine place, double opacity, const Figure* group);
  void DrawFigures(SpriteList& out);

  std::string map_;
  std::vector<std::string> expected_;
  Reading reading_;
  Area ground_;
  double shakeStrength_ = 0, shakeStart_ = 0;
  Handle<const SceneObject> followed_;
  double blendSeconds_ = 1;
  // Positions on the field. `way_` follows the goal, and `middle_`, at which the camera looks, follows
  // `way_`. With these two steps the camera starts and stops softly.
  Vec2 goal_, way_, middle_;
  bool isWholeInSight_ = false;
  double size_ = 1;
  double coveredFrom_ = 0, lift_ = 0, scale_ = 1;
  Zoom zoom_{};
  double approachStart_ = 0;
  Frame approachFrom_, approachTo_;  // what LookAt() adds to BaseFrame(), before and after zooming in
  double seconds_ = 0;
  int groups_ = 0;
  std::vector<Figure> figures_;  // kept between frames to reuse its memory
};

WorldView& GameWorldView();

}  // namespace Tessera
