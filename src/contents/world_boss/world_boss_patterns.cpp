#include "contents/world_boss/world_boss_patterns.h"

#include <algorithm>

#include "battle/monsters/monster_entity.h"
#include "battle/monsters/monster_targeting.h"
#include "battle/units/player_entity.h"
#include "battle/units/unit_damage.h"
#include "battle/world_manager.h"
#include "contents/world_boss/capture_area.h"
#include "contents/world_boss/world_boss_season.h"
#include "core/data/setting_sto.h"
#include "core/managers/get_data_real_time.h"
#include "engine/random.h"
#include "engine/run_data.h"
#include "engine/scene_object.h"
#include "engine/tween.h"
#include "engine/view/animator.h"
#include "engine/view/renderers.h"

namespace Tessera {

namespace {

constexpr int kAreas = 3;
constexpr double kAreaSize = 4;
constexpr double kNearHero = 1, kNearMiddle = 3;
constexpr double kFlightHeight = 1.5, kFlightSeconds = 1;

Vec2 AnyPlace(Vec2 middle, double reach) {
  const double x = Chance().Between(-reach, reach);
  return middle + Vec2{x, Chance().Between(-reach, reach)};
}

double HeightAfter(std::string_view trigger, double height) {
  if (trigger == "OnFly") return height + kFlightHeight;
  return trigger == "OnLanding" ? height - kFlightHeight : height;
}

// Raises or lowers only the body; the shadow stays on the ground.
void FlyTo(Renderer& body, double height) {
  if (body.Shift.y != height)
    GameTweens().Start(body, body.Shift.y, height, kFlightSeconds,
                       [&body](double now) { body.Shift.y = now; }, {.ease = Ease::InOutQuad});
}

Vec2 HeroPlace() {
  return WorldManager::GetInstance().PlayerEnt->Object().WorldPosition();
}

void StunAllCaught() {
  auto& caught = RunData<WorldBossCatch>().WorldBossPatternCapturePlayerEntDic;
  for (const auto& [id, unit] : caught)
    if (unit) PlayerStunSystem::OnStun(*unit, SettingSTO::WorldBossStunTime);
  caught.clear();
}

}  // namespace

// --- The marked areas

void MonsterWorldBossPatternCaptureSystem::OnStartCapture(int count, double warningSeconds) {
  ClearMarks();
  for (int i = 0; i < count; ++i) {
    auto& area = SceneObject::Create("WorldBossPatternCapture").Add<WorldBossPatternCaptureComponent>();
    area.OnStartCapture(i == 0 ? AnyPlace(HeroPlace(), kNearHero) : AnyPlace({}, kNearMiddle), kAreaSize,
                        warningSeconds);
    areas_.push_back(&area);
  }
}

bool MonsterWorldBossPatternCaptureSystem::IsComplete() const {
  return std::ranges::all_of(areas_, &WorldBossPatternCaptureComponent::IsComplete);
}

void MonsterWorldBossPatternCaptureSystem::ClearMarks() {
  for (const WorldBossPatternCaptureComponent* area : areas_) area->Object().Destroy();
  areas_.clear();
}

void MonsterWorldBossPatternCaptureSystem::OnClear() {
  ClearMarks();
  RunData<WorldBossCatch>().WorldBossPatternCapturePlayerEntDic.clear();
}

// --- The sequence of steps

void MonsterWorldBossPatternAnimationComponent::OnStartPattern(std::string_view patternKey) {
  OnStopPattern();
  RestartRoutine(acting_, Act(std::string(patternKey)), this);
}

void MonsterWorldBossPatternAnimationComponent::OnStopPattern() {
  acting_.Stop();
  captureSys_.OnClear();
}

Routine MonsterWorldBossPatternAnimationComponent::Act(std::string patternKey) {
  MonsterEntity& boss = *Object().Get<MonsterEntity>();
  double height = 0;
  co_await Until([] { return RunData<GetDataRealTime>().IsBattleStart; });
  while (const WorldBossPatternInfo* step =
             WorldBossDataInfoSystem::GetPlayWorldBossPatternInfo(patternKey)) {
    boss.MonsterAnimator->SetTrigger(step->Animation_Trigger_Name);
    height = HeightAfter(step->Animation_Trigger_Name, height);
    FlyTo(*boss.MonsterBodySpriteRenderer, height);
    MonsterFlipSystem::OnCheckDirection(boss, HeroPlace() - boss.Object().WorldPosition());
    if (step->Warning_Seconds > 0) {
      captureSys_.OnStartCapture(kAreas, step->Warning_Seconds);
      co_await Seconds(step->Warning_Seconds);
      co_await Until([this] { return captureSys_.IsComplete(); });
    }
    if (step->Attack_Type == WorldBossAttackEnum::Stun) StunAllCaught();
    captureSys_.ClearMarks();
    co_await Seconds(step->Play_Seconds);
    patternKey = step->Next_Pattern_Key;
  }
}

}  // namespace Tessera
