#include "engine/view/world_view.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <tuple>

#include "engine/clock.h"
#include "engine/scene.h"
#include "engine/tween.h"
#include "engine/view/covered.h"
#include "engine/view/picture.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {
constexpr Vec2 kFieldCentre{540, 1045};
constexpr Vec2 kGroundPixels{69 * kUsualZoom, 84 * kUsualZoom};  // canvas pixels per unit of the field
constexpr double kFieldTop = 4;
constexpr double kSmallest = .78, kLargest = 1.1;
constexpr double kShakeSeconds = .45, kShakePixels = 26;
constexpr double kRoomForFeet = 185;  // from the hero's feet to `coveredFrom_`, in a window 1080 wide
constexpr double kLiftSpeed = 5;      // per second: rate at which the remaining distance shrinks
// Distance in units that the hero can move before the camera follows. This keeps the picture still while he
// turns from one monster to the next.
constexpr Vec2 kFreeSteps{.7, .5};
constexpr double kFollows = 6;  // rate at which the remaining distance shrinks, per blend time
constexpr double kLandscape = 1.04 * kUsualZoom;  // canvas pixels per pixel of the landscape

Vec2 CanvasToWorld(Vec2 point) {
  return {(point.x - kFieldCentre.x) / kGroundPixels.x, (kFieldCentre.y - point.y) / kGroundPixels.y};
}
}  // namespace

Vec2 WorldToCanvas(Vec2 position) {
  return {kFieldCentre.x + position.x * kGroundPixels.x, kFieldCentre.y - position.y * kGroundPixels.y};
}

double SizeAtDepth(double y) {
  const double nearness = std::clamp((kFieldTop - y) / (2 * kFieldTop), 0., 1.);
  return kFigureSize * kUsualZoom * (kSmallest + (kLargest - kSmallest) * nearness);
}

void WorldView::SetMap(std::string_view map, bool isWholeInSight) {
  map_ = map;
  isWholeInSight_ = isWholeInSight;
  size_ = SizeAtRest();
  goal_ = way_ = middle_ = {};
  const Picture* picture = map.empty() ? nullptr : GamePictures().Find("Map/" + map_);
  const double width = picture ? picture->width : kCanvasWidth;
  ground_.from = kFieldCentre - Vec2{width / 2, kFieldCentre.y} * kLandscape;
  ground_.to = ground_.from + Vec2{width, kCanvasHeight} * kLandscape;
}

void WorldView::Expect(const std::vector<std::string>& pictures) {
  constexpr size_t kMost = 500;  // without a window, nothing empties the list
  if (expected_.size() > kMost) expected_.clear();
  expected_.insert(expected_.end(), pictures.begin(), pictures.end());
}

void WorldView::Shake(double strength) {
  if (ShakeOffset().Length() > strength * kShakePixels) return;  // a stronger shake is still running
  shakeStrength_ = strength;
  shakeStart_ = GameClock().GameTime();
}

Vec2 WorldView::ShakeOffset() const {
  const double time = GameClock().GameTime() - shakeStart_;
  if (time < 0 || time >= kShakeSeconds) return {};
  const double left = 1 - time / kShakeSeconds, size = shakeStrength_ * kShakePixels * left * left;
  return {size * std::cos(time * 71), size * .7 * std::sin(time * 93)};
}

void WorldView::Follow(const SceneObject& whom, double blendSeconds) {
  followed_ = whom;
  blendSeconds_ = blendSeconds;
}

void WorldView::MoveCamera(double seconds, double height) {
  scale_ = std::max(1., height / kCanvasHeight);
  // While the hero is gone, the camera moves to the middle of the field, where he will land.
  const Vec2 at = followed_ && followed_->IsActive() ? followed_->WorldPosition() : Vec2();
  const Vec2 from = at - kFreeSteps, to = at + kFreeSteps;
  goal_ = {std::clamp(goal_.x, from.x, to.x), std::clamp(goal_.y, from.y, to.y)};
  const Vec2 goal = isWholeInSight_ ? Vec2() : CanvasToWorld(WithinGround(WorldToCanvas(goal_), 1));
  const double share = 1 - std::exp(-kFollows * seconds / blendSeconds_);
  way_ = way_ + (goal - way_) * share;
  middle_ = middle_ + (way_ - middle_) * share;
  size_ += (SizeAtRest() - size_) * share;

  const double feet = kFieldCentre.y - kCanvasHeight / 2;
  const double lift = coveredFrom_ > 0 ? feet - (coveredFrom_ - kRoomForFeet - height / 2) / scale_ : 0;
  lift_ += (std::max(0., lift) - lift_) * std::min(1., seconds * kLiftSpeed);
}

double WorldView::VisibleHalfWidth() const {
  if (!isWholeInSight_) return std::numeric_limits<double>::infinity();
  return (kCanvasWidth / 2 - kIcons) / (kGroundPixels.x * SizeAtRest() * scale_);
}

double WorldView::VisibleTop() const {
  if (!isWholeInSight_) return std::numeric_limits<double>::infinity();
  return (kFieldCentre.y - kBars) / (kGroundPixels.y * SizeAtRest());
}

void WorldView::LookAt(Vec2 place, const Zoom& approach) {
  const Frame now = LookAtFrame();
  const double more = size_ * approach.nearer;
  if (now.size > more) return;  // a stronger zoom is still running
  approachFrom_ = now;
  approachTo_ = {more, WorldToCanvas(place) * -more};
  zoom_ = approach;
  approachStart_ = GameClock().GameTime();
}

// Returns the point nearest to `middle` at which the camera, with the zoom `size`, shows nothing beyond the
// landscape. If the landscape is too small for that, returns its middle.
Vec2 WorldView::WithinGround(Vec2 middle, double size) const {
  const auto& [from, to] = ground_;
  const auto within = [](double at, double least, double most) {
    return least < most ? std::clamp(at, least, most) : (least + most) / 2;
  };
  const double half = kCanvasWidth / 2 / (size * scale_);
  return {within(middle.x, from.x + half, to.x - half),
          within(middle.y, from.y + kFieldCentre.y / size, to.y - (kCanvasHeight - kFieldCentre.y) / size)};
}

// Returns the zoom and shift of the camera, without those that LookAt() adds.
WorldView::Frame WorldView::BaseFrame() const {
  return {size_, kFieldCentre - WithinGround(WorldToCanvas(middle_), size_) * size_};
}

// Returns the zoom and shift that LookAt() currently adds to BaseFrame().
WorldView::Frame WorldView::LookAtFrame() const {
  const auto& [nearer, in, stay, out] = zoom_;
  const double age = GameClock().GameTime() - approachStart_, left = in + stay + out - age;
  if (age < 0 || left <= 0) return {0, {}};
  const auto between = [](const Frame& from, const Frame& to, double share) {
    return Frame{from.size + (to.size - from.size) * share, from.shift + (to.shift - from.shift) * share};
  };
  if (age < in) return between(approachFrom_, approachTo_, Eased(Ease::OutQuad, age / in));
  return left < out ? between({0, {}}, approachTo_, Eased(Ease::InOutQuad, left / out)) : approachTo_;
}

WorldView::Frame WorldView::CurrentFrame() const {
  const Frame base = BaseFrame(), nearer = LookAtFrame();
  return {base.size + nearer.size, base.shift + nearer.shift};
}

void WorldView::CollectWorld(double seconds, SpriteList& out) {
  seconds_ = seconds;
  figures_.clear();
  groups_ = 0;
  for (SceneObject* root : GameScene().Roots()) Walk(*root, Affine(), 1, nullptr);
  std::ranges::stable_sort(figures_, [](const Figure& a, const Figure& b) {
    return std::tuple(a.groupOrder, -a.depth, a.group, a.renderer->Order) <
           std::tuple(b.groupOrder, -b.depth, b.group, b.renderer->Order);
  });
  DrawFigures(out);
}

void WorldView::CollectFigures(const SceneObject& widget, const Affine& place, SpriteList& out) {
  figures_.clear();
  groups_ = 0;
  const Figure together{nullptr, place, {}, 0, 0, 0, false};
  for (SceneObject* child : widget.Children()) Walk(*child, place, 1, &together);
  std::ranges::stable_sort(figures_, {}, [](const Figure& figure) { return figure.renderer->Order; });
  DrawFigures(out);
}

// Lists the figures of an object and its children. Inside a group, `place` maps the parent's art units to the
// canvas. Outside of groups it isn't used: objects are drawn at their world position.
void WorldView::Walk(SceneObject& object, Affine place, double opacity, const Figure* group) {
  if (!object.IsActive() || object.View()) return;
  opacity *= object.Opacity();
  const Affine turned = Affine::Turn(-object.Rotation()) * Affine::Stretch(object.Scale());
  const Renderer* renderer = object.Get<Renderer>();

  Figure figure{};
  if (group) {
    figure = *group;
    place = place * Affine::Shift({object.Position().x * kUnitPixels, -object.Position().y * kUnitPixels}) *
            turned;
  } else if (auto* sorting = object.Get<SortingGroup>(); sorting || renderer) {
    const Vec2 position = sorting ? sorting->SmoothPosition(seconds_) : object.WorldPosition();
    const double size = SizeAtDepth(position.y);
    const Vec2 side{sorting && sorting->IsTurned ? -1. : 1., 1};
    place = Affine::Shift(WorldToCanvas(position)) * Affine::Stretch(side) *
            Affine::Stretch(object.WorldScale() * size) * Affine::Turn(-object.Rotation());
    figure = {nullptr,
              {},
              {},
              position.y,
              sorting ? sorting->Order : renderer->Order,
              ++groups_,
              sorting && sorting->IsRaised()};
    group = &figure;
  }
  if (renderer) {
    Colour tint = renderer->Tint;
    tint.alpha *= float(opacity);
    figures_.push_back(
        {renderer, place, tint, figure.depth, figure.groupOrder, figure.group, figure.isRaised});
  }
  for (SceneObject* child : object.Children()) Walk(*child, place, opacity, group);
}

void WorldView::DrawFigures(SpriteList& out) {
  for (const Figure& figure : figures_) {
    const size_t before = out.standing.size();
    figure.renderer->Draw(figure.place, figure.tint, out);
    if (!figure.isRaised) continue;
    const auto first = out.standing.begin() + long(before);
    out.raised.insert(out.raised.end(), first, out.standing.end());
    out.standing.erase(first, out.standing.end());
  }
}

WorldView& GameWorldView() {
  static WorldView view;
  return view;
}

}  // namespace Tessera
