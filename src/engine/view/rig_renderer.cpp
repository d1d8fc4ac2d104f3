#include "engine/view/rig_renderer.h"

#include <algorithm>

#include "engine/scene_object.h"
#include "engine/view/animator.h"

namespace Tessera {

namespace {

// Scale of the parts' pictures. The scale for depth is applied in addition.
constexpr double kSize = .86;
constexpr double kShadowWidth = 190;

enum class Joint {
  Body,
  Head,
  RightArm,
  RightWeapon,
  LeftArm,
  LeftWeapon,
  LeftShield,
  RightFoot,
  LeftFoot,
  Back,
  Tail,
  Hair,
  Count
};

// The joint that moves each part, in the order of kParts.
constexpr Joint kJoints[] = {Joint::Tail,      Joint::Back,     Joint::Head,       Joint::LeftWeapon,
                             Joint::LeftArm,   Joint::LeftArm,  Joint::LeftShield, Joint::LeftFoot,
                             Joint::RightFoot, Joint::Body,     Joint::Body,       Joint::Head,
                             Joint::Head,      Joint::Head,     Joint::Hair,       Joint::RightWeapon,
                             Joint::RightArm,  Joint::RightArm, Joint::RightArm};
static_assert(std::size(kJoints) == RigRenderer::kParts.size());

using JointPlaces = std::array<Affine, size_t(Joint::Count)>;

JointPlaces PlacesOf(const Pose& pose, const Affine& ground) {
  JointPlaces places;
  const auto at = [&](Joint joint) -> Affine& { return places[size_t(joint)]; };
  const Affine root = ground * pose[Bone::Root].About({0, -60});
  const Affine body = root * pose[Bone::Body].About({0, -40});
  at(Joint::Body) = body;
  at(Joint::Head) = body * pose[Bone::Head].About({0, -120});
  at(Joint::Hair) = at(Joint::Head) * pose[Bone::Hair].About({30, -215});
  at(Joint::RightArm) = body * pose[Bone::RightArm].About({-36, -98});
  at(Joint::LeftArm) = body * pose[Bone::LeftArm].About({40, -98});
  // Weapons follow the hand, but turn relative to the body, not to the arm.
  const auto weapon = [&](Joint arm, Bone armBone, Bone bone, Vec2 hand) {
    BonePose held = pose[bone];
    held.turn -= pose[armBone].turn;
    return at(arm) * held.About(hand);
  };
  at(Joint::RightWeapon) = weapon(Joint::RightArm, Bone::RightArm, Bone::RightWeapon, {-36, -54});
  at(Joint::LeftWeapon) = weapon(Joint::LeftArm, Bone::LeftArm, Bone::LeftWeapon, {40, -54});
  // The left shield moves with the body, and only a little with the arm.
  const double arm = pose[Bone::LeftArm].turn;
  at(Joint::LeftShield) = body * BonePose{arm * .3, arm * -.2}.About({40, -54});
  at(Joint::RightFoot) = root * pose[Bone::RightFoot].About({-20, -40});
  at(Joint::LeftFoot) = root * pose[Bone::LeftFoot].About({24, -40});
  at(Joint::Back) = body * pose[Bone::Back].About({0, -110});
  at(Joint::Tail) = body * pose[Bone::Tail].About({-20, -50});
  return places;
}

}  // namespace

void RigRenderer::SetPart(std::string_view part, std::string_view skin) {
  const auto found = std::ranges::find(kParts, part);
  if (found == kParts.end()) return;
  Part& worn = parts_[size_t(found - kParts.begin())];
  worn = {};
  if (skin.empty()) return;
  const bool isPath = skin.find('/') != std::string_view::npos;
  const std::string path = isPath ? std::string(skin) : "Skin/" + std::string(skin) + "/" + std::string(part);
  const Pictures& pictures = GamePictures();
  worn = {pictures.Find(path), pictures.Find(path + "_Line"), pictures.Find(path + "_Closed")};
}

void RigRenderer::Undress() {
  parts_ = {};
}

double RigRenderer::Height() const {
  double height = 0;
  for (size_t i = 0; i < parts_.size(); ++i) {
    const Picture* picture = parts_[i].picture;
    const bool isOnHead = kJoints[i] == Joint::Head || kJoints[i] == Joint::Hair;
    if (picture && isOnHead) height = std::max(height, kSize * picture->originY / picture->scale);
  }
  return height;
}

void RigRenderer::OnReturnToPool() {
  Renderer::OnReturnToPool();
  Undress();
}

void RigRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  const Animator* animator = Object().GetInParents<Animator>();
  const Pose pose = animator ? animator->CurrentPose() : Pose();
  // The pictures of the parts face right, but a figure that isn't mirrored faces left.
  const Affine ground = place * Affine::Stretch({-kSize, kSize});
  const JointPlaces places =
      PlacesOf(pose, place * Shifted() * Affine::Stretch({-kSize, kSize}) * Squash(Flash));

  const Vec2 middle = places[size_t(Joint::Body)]({0, -60}), feet = place({0, 0});
  const double height = std::clamp((feet.y - middle.y) / 400, 0., 1.);
  AddShadow(Affine::Shift({middle.x - feet.x, 0}) * ground, kShadowWidth * (1.1 - height), tint.alpha, out);

  // Contours are drawn before all parts, so that the figure gets one common outline.
  for (size_t i = 0; i < parts_.size(); ++i)
    if (parts_[i].contour) out.standing.push_back({parts_[i].contour, places[size_t(kJoints[i])], tint});
  for (size_t i = 0; i < parts_.size(); ++i) {
    const Part& part = parts_[i];
    const bool isClosed = pose.hasClosedEyes && part.closed;
    const Picture* picture = isClosed ? part.closed : part.picture;
    if (picture) out.standing.push_back({picture, places[size_t(kJoints[i])], tint, float(Flash)});
    // A transparent sprite makes the window read the closed eyes in advance, before the first blink.
    if (part.closed && !isClosed)
      out.standing.push_back({part.closed, places[size_t(kJoints[i])], {1, 1, 1, 0}});
  }
}

}  // namespace Tessera
