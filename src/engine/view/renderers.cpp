#include "engine/view/renderers.h"

#include <map>
#include <vector>

#include "engine/json.h"
#include "engine/resources.h"
#include "engine/view/animator.h"
#include "engine/view/world_view.h"

namespace Tessera {

const Picture kSoftShadow{"Shadow", -1, 0, 0, 128, 128, 64, 64, 128};

namespace {
constexpr float kShadowStrength = .5f;
constexpr double kShadowHeight = .24;

// Where the wings and the head of a boss are joined to its body, in art units.
struct BossJoints {
  Vec2 back, front;

  static BossJoints Of(const std::string& boss) {
    static const std::map<std::string, BossJoints> all = Read();
    const auto found = all.find(boss);
    return found == all.end() ? BossJoints{{0, -200}, {0, -250}} : found->second;
  }

 private:
  static std::map<std::string, BossJoints> Read() {
    std::map<std::string, BossJoints> all;
    OrderedMap<std::string, OrderedMap<std::string, std::vector<double>>> written;
    const std::optional<std::string> text = GameResources().ReadText("motion/bosses.json");
    if (!text || !FromJson(*text, written)) return all;
    for (auto& [boss, joints] : written) {
      const auto joint = [&joints = joints](const char* layer) {
        const std::vector<double>& place = joints[layer];
        return place.size() == 2 ? Vec2{place[0], place[1]} : Vec2{};
      };
      all[boss] = {joint("Back"), joint("Front")};
    }
    return all;
  }
};
}  // namespace

void AddShadow(const Affine& place, double width, float strength, SpriteList& out) {
  out.ground.push_back({&kSoftShadow,
                        place * Affine::Stretch({width, width * kShadowHeight}),
                        {1, 1, 1, strength * kShadowStrength}});
}

Affine Wince(double flash) {
  return Affine::Stretch({1 + .1 * flash, 1 - .12 * flash});
}

void Renderer::OnReturnToPool() {
  Order = 0;
  Tint = {};
  Flash = 0;
}

void SpriteRenderer::OnReturnToPool() {
  Renderer::OnReturnToPool();
  Stretch = {1, 1};
  Turn = 0;
  Shift = {};
}

void SpriteRenderer::FindLayers() const {
  if (layers_.name == Picture) return;
  const Pictures& pictures = GamePictures();
  layers_ = {Picture, pictures.Find(Picture), pictures.Find(Picture + "/Back"),
             pictures.Find(Picture + "/Body"), pictures.Find(Picture + "/Front")};
  if (!layers_.body) return;
  const BossJoints joints = BossJoints::Of(Picture.substr(Picture.rfind('/') + 1));
  layers_.backPivot = joints.back;
  layers_.frontPivot = joints.front;
}

void SpriteRenderer::Draw(const Affine& place, Colour tint, SpriteList& out) const {
  FindLayers();
  if (ShadowWidth > 0) AddShadow(place, ShadowWidth * kUnitPixels, tint.alpha, out);
  const auto add = [&](const Tessera::Picture* picture, const Affine& at) {
    if (picture) out.standing.push_back({picture, at, tint, float(Flash)});
  };
  const Affine own = place * Affine::Shift({Shift.x * kUnitPixels, -Shift.y * kUnitPixels}) *
                     Affine::Turn(Turn) * Affine::Stretch(Stretch) * Wince(Flash);
  const Animator* animator = Object().GetInParents<Animator>();
  const Pose pose = animator ? animator->CurrentPose() : Pose();
  const Affine root = own * pose[Bone::Root].About({});
  if (!layers_.body) return add(layers_.whole, root);
  const Affine body = root * pose[Bone::Body].About({});
  add(layers_.back, body * pose[Bone::Back].About(layers_.backPivot));
  add(layers_.body, body);
  add(layers_.front, body * pose[Bone::Head].About(layers_.frontPivot));
}

Vec2 SortingGroup::SmoothPosition(double seconds) {
  constexpr double kFollow = 38;  // share of the way each second, as an exponent
  constexpr double kJump = 1;     // farther than that it was put there, not moved
  const Vec2 position = Object().WorldPosition();
  if (isNew_ || Distance(position, shown_) > kJump) shown_ = position;
  isNew_ = false;
  shown_ = shown_ + (position - shown_) * (1 - std::exp(-kFollow * seconds));
  return shown_;
}

}  // namespace Tessera
