#include "engine/view/renderers.h"

#include <algorithm>

#include "engine/clock.h"
#include "engine/scene_object.h"
#include "engine/view/animator.h"
#include "engine/view/monster_look.h"
#include "engine/view/world_view.h"

namespace Tessera {

const Picture kSoftShadow{"Shadow", -1, 0, 0, 128, 128, 64, 64, 128};
const Picture kBar{"Bar", -1, 0, 0, 96, 16, 48, 8, 96};

namespace {
constexpr float kShadowStrength = .5f;
constexpr double kShadowHeight = .24;
// Removes the mirroring of a parent, for letters and bars.
Affine Unmirrored(const Affine& place) {
  return place.xx < 0 ? place * Affine::Stretch({-1, 1}) : place;
}

// Returns how far to shift a speech bubble to the right, in its own pixels. `toLeft` is
// SpeechRenderer::ToLeft. The bubble stays between `out.left` and `out.right`, unless it would lose the
// connection to its tip.
double BubbleShift(const Picture& bubble, const Affine& place, const SpriteList& out, double toLeft) {
  // Minimum distance from the tip to the left and right edge of the bubble, because its corners are rounded.
  constexpr double kCorner = 45;
  const double before = bubble.originX, after = bubble.width - before;
  const double fromRight = (out.right - place.dx) / place.xx - after;
  const double fromLeft = (out.left - place.dx) / place.xx + before;
  return std::clamp(std::max(std::min(toLeft * (before - after), fromRight), fromLeft), kCorner - after,
                    before - kCorner);
}

}  // namespace

void AddShadow(const Affine& place, double width, float strength, SpriteList& out) {
  out.ground.push_back({&kSoftShadow,
                        place * Affine::Stretch({width, width * kShadowHeight}),
                        {1, 1, 1, strength * kShadowStrength}});
}

Affine Squash(double flash) {
  return Affine::Stretch({1 + .1 * flash, 1 - .12 * flash});
}

void Renderer::OnReturnToPool() {
  Order = 0;
  Tint = {};
  Flash = 0;
  Shift = {};
}

Affine Renderer::Shifted() const {
  return Affine::Shift({Shift.x * kUnitPixels, -Shift.y * kUnitPixels});
}

void SpriteRenderer::OnReturnToPool() {
  Renderer::OnReturnToPool();
  Stretch = {1, 1};
  Turn = 0;
}

void SpriteRenderer::FindLayers() const {
  if (layers_.name == Picture) return;
  const Pictures& pictures = GamePictures();
  layers_ = {Picture, pictures.Find(Picture), pictures.Find(Picture + "/Back"),
             pictures.Find(Picture + "/Body"), pictures.Find(Picture + "/Front")};
  if (!layers_.body) return;
  const MonsterLook& look = MonsterLook::Of(Picture);
  layers_.backPivot = look.backJoint;
  layers_.frontPivot = look.headJoint;
}

void SpriteRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  FindLayers();
  // If the picture reaches farther to one side of the feet, the shadow moves half of the way to its middle.
  const Tessera::Picture* solid = layers_.body ? layers_.body : layers_.whole;
  const double side = solid ? (solid->width / 2. - solid->originX) / solid->scale / 2 : 0;
  const Animator* animator = Object().GetInParents<Animator>();
  const Pose pose = animator ? animator->CurrentPose() : Pose();
  const BonePose& stand = pose[Bone::Root];
  // The shadow stays on the ground when the figure leaps, and gets smaller.
  const double shadow = ShadowWidth * stand.wide * std::clamp(1 + stand.y / 300, 0., 1.);
  if (shadow > 0)
    AddShadow(place * Affine::Shift({side + stand.x, 0}), shadow * kUnitPixels, tint.alpha, out);
  const auto add = [&](const Tessera::Picture* picture, const Affine& at) {
    if (picture) out.standing.push_back({picture, at, tint, float(Flash)});
  };
  const Affine own = place * Shifted() * Affine::Stretch(Stretch) * Squash(Flash);
  const Affine root = own * stand.About({});
  // The body turns about its middle, so that rolling monsters stay on the ground.
  const double middle = solid ? solid->originY / solid->scale / 2 : 0;
  BonePose turned = pose[Bone::Body];
  turned.turn += Turn;
  const Affine body = root * turned.About({0, -middle});
  if (!layers_.body) return add(layers_.whole, body);
  add(layers_.back, body * pose[Bone::Back].About(layers_.backPivot));
  add(layers_.body, body);
  add(layers_.front, body * pose[Bone::Head].About(layers_.frontPivot));
}

void GroundRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  const Tessera::Picture* picture = GamePictures().Find(Picture);
  if (!picture) return;
  const double size = Width * kUnitPixels * picture->scale / picture->width;
  out.ground.push_back({picture, place * Affine::Stretch({size, size}), tint});
}

void GaugeRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  constexpr double kHeight = 17, kLine = 3;
  constexpr Colour kInk{.165f, .09f, .24f}, kTrack{.27f, .2f, .41f};
  const double width = Width * kUnitPixels;
  // Adds a bar that begins at `left`, with its middle at the height `y`. All values are art units, relative
  // to the object.
  const auto bar = [&](double left, double wide, double y, double high, Colour colour) {
    colour.alpha *= tint.alpha;
    const Affine at = Affine::Shift({left + wide / 2, y}) * Affine::Stretch({wide, high * 6});
    out.standing.push_back({&kBar, Unmirrored(place) * at, colour});
  };
  const double inner = width - 2 * kLine, innerHeight = kHeight - 2 * kLine;
  const double filled = inner * std::clamp(Share, 0., 1.), lost = inner * std::clamp(Trail, 0., 1.);
  bar(-width / 2, width, 0, kHeight, kInk);
  bar(-inner / 2, inner, 0, innerHeight, kTrack);
  if (lost > filled) bar(-inner / 2, lost, 0, innerHeight, {1, 1, 1, .85f});
  if (filled <= 0) return;
  bar(-inner / 2, filled, 0, innerHeight, Fill);
  bar(-inner / 2, filled, -innerHeight / 4, innerHeight / 3, {1, 1, 1, .4f});
}

void LabelRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  if (Text.empty() || !out.pictureOfText) return;
  if (const Picture* text = out.pictureOfText(Text, Size))
    out.standing.push_back({text, Unmirrored(place), tint});
}

void LabelRenderer::OnReturnToPool() {
  Renderer::OnReturnToPool();
  Text.clear();
}

void SpeechRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  if (Text.empty() || !out.pictureOfSpeech) return;
  const Picture* bubble = out.pictureOfSpeech(Text, Letters);
  const Affine at = Unmirrored(place);
  if (!bubble || at.xx <= 0) return;
  // Speech is in front of all figures.
  out.front.push_back({bubble, at * Affine::Shift({BubbleShift(*bubble, at, out, ToLeft), 0}), tint});
  if (out.speechTip) out.front.push_back({out.speechTip, at, tint});
}

void SpeechRenderer::OnReturnToPool() {
  Renderer::OnReturnToPool();
  Text.clear();
}

Vec2 SortingGroup::SmoothPosition(double seconds) {
  constexpr double kFollow = 38;  // per second: rate at which the remaining distance shrinks
  constexpr double kJump = 1;     // units; a longer distance is a jump and isn't smoothed
  const Vec2 position = Object().WorldPosition() + PictureOffset;
  if (isNew_ || Distance(position, shown_) > kJump) shown_ = position;
  isNew_ = false;
  shown_ = shown_ + (position - shown_) * (1 - std::exp(-kFollow * seconds));
  return shown_ + Jolt;
}

void SortingGroup::RaiseFor(double seconds) {
  raisedUntil_ = GameClock().GameTime() + seconds;
}

bool SortingGroup::IsRaised() const {
  return GameClock().GameTime() < raisedUntil_;
}

void SortingGroup::OnReturnToPool() {
  Order = 0;
  raisedUntil_ = 0;
  PictureOffset = Jolt = {};
  IsTurned = false;
}

}  // namespace Tessera
