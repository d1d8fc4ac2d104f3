// The actions of the world boss, a sequence of steps from his table. Some steps mark areas on the ground, and
// stun the hero if he is still inside an area when a star lands there.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/component.h"
#include "engine/ordered_map.h"
#include "engine/routine.h"
#include "engine/tracked.h"

namespace Tessera {

class PlayerEntity;
class WorldBossPatternCaptureComponent;

// Contains the hero if he was in a marked area when a star landed there. Key: instance id.
struct WorldBossCatch {
  OrderedMap<int, Handle<PlayerEntity>> WorldBossPatternCapturePlayerEntDic;
};

// The currently marked areas.
class MonsterWorldBossPatternCaptureSystem {
 public:
  void OnStartCapture(int count, double warningSeconds);
  bool IsComplete() const;  // a star has landed on every area
  void ClearMarks();        // removes the areas; unlike OnClear, doesn't clear WorldBossCatch
  void OnClear();

 private:
  std::vector<WorldBossPatternCaptureComponent*> areas_;
};

class MonsterWorldBossPatternAnimationComponent : public Component {
 public:
  // The first step waits until the battle begins.
  void OnStartPattern(std::string_view patternKey);
  void OnStopPattern();
  void OnReturnToPool() override { OnStopPattern(); }

 private:
  Routine Act(std::string patternKey);

  RoutineHandle acting_;
  MonsterWorldBossPatternCaptureSystem captureSys_;
};

}  // namespace Tessera
