#include "contents/world_boss/capture_area.h"

#include <algorithm>

#include "battle/effects/effect_manager.h"
#include "battle/effects/object_entity.h"
#include "battle/show/figures.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "contents/world_boss/world_boss_patterns.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

constexpr double kHeight = .55;  // height of an area relative to its width
constexpr int kBelowAll = -1;
// Width of the area in the picture Effect/Danger in units, at y = 0. Nearer to the viewer, it appears larger.
constexpr double kPicture = 2.13;
constexpr double kDim = .6;
constexpr double kStarFalls = .45;  // seconds from the appearance of the star to its impact
constexpr double kAppear = .25;

SpriteRenderer& AddSprite(SceneObject& parent, double strength) {
  SpriteRenderer& sprite = SceneObject::Create("Mark", &parent).Add<SpriteRenderer>();
  sprite.Picture = "Effect/Danger";
  sprite.Order = kBelowAll;
  sprite.Tint.alpha = float(strength);
  return sprite;
}

}  // namespace

void WorldBossPatternCaptureComponent::OnAwake() {
  ground_ = &AddSprite(Object(), kDim);
  filling_ = &AddSprite(Object(), 1);
}

void WorldBossPatternCaptureComponent::OnStartCapture(Vec2 position, double size, double waitSeconds) {
  IsComplete = false;
  size_ = size;
  Object().SetWorldPosition(position);
  OnUpdate(0);
  RestartRoutine(warning_, Warn(waitSeconds), this);
}

// The hero may be shown away from his real position (see battle/show/picture_placement.h). The marks are
// shifted by the same distance. Otherwise he would seem to be hit outside them.
void WorldBossPatternCaptureComponent::OnUpdate(double) {
  if (RunData<GetDataRealTime>().IsPowerSaveMode) return;
  const ObjectEntity& hero = *WorldManager::GetInstance().PlayerEnt->ObjectEnt;
  const Vec2 aside = Figure::Of(hero).Place() - hero.Object().WorldPosition();
  for (SpriteRenderer* mark : {ground_, filling_}) mark->Object().SetPosition(aside);
}

void WorldBossPatternCaptureComponent::Grow(SpriteRenderer& mark, double seconds, Ease ease) {
  GameTweens().Start(mark, 0, size_ / kPicture, seconds,
                     [&mark](double size) {
                       mark.Stretch = {size, size};
                     },
                     {.ease = ease});
}

Routine WorldBossPatternCaptureComponent::Warn(double seconds) {
  Grow(*ground_, kAppear, Ease::OutBack);
  Grow(*filling_, seconds, Ease::Linear);  // reaches the edge when the star lands
  co_await Seconds(std::max(0., seconds - kStarFalls));
  EffectTargetPositionPlaySystem::OnStartPositionEffect(ground_->Object().WorldPosition(), "Star_Fall", 0,
                                                        false);
  co_await Seconds(std::min(seconds, kStarFalls));
  CatchAll();
  IsComplete = true;
}

void WorldBossPatternCaptureComponent::CatchAll() const {
  auto& caught = RunData<WorldBossCatch>().WorldBossPatternCapturePlayerEntDic;
  for (const ObjectEntity* fighter : WorldManager::GetInstance().ObjectEntList) {
    PlayerEntity* unit = fighter->PlayerEnt.Get();
    if (!unit) continue;
    const Vec2 way = fighter->Object().WorldPosition() - Object().WorldPosition();
    if (Vec2{way.x, way.y / kHeight}.Length() <= size_ / 2) caught[fighter->Object().InstanceId()] = unit;
  }
}

}  // namespace Tessera
