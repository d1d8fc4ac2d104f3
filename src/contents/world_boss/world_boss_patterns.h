// What the world boss does besides standing there: one step of his table after the other. Some mark places on
// the ground, and whoever is still there when a star lands on them is stunned.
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

// Who stood in a marked place when it was struck.
struct WorldBossCatch {
  OrderedMap<int, Handle<PlayerEntity>> WorldBossPatternCapturePlayerEntDic;
};

// The places that are marked now.
class MonsterWorldBossPatternCaptureSystem {
 public:
  void OnStartCapture(int count, double warningSeconds);
  bool IsComplete() const;  // all have struck
  void ClearMarks();        // who was caught still waits for the step that stuns
  void OnClear();

 private:
  std::vector<WorldBossPatternCaptureComponent*> areas_;
};

class MonsterWorldBossPatternAnimationComponent : public Component {
 public:
  // Begins with the battle.
  void OnStartPattern(std::string_view patternKey);
  void OnStopPattern();
  void OnReturnToPool() override { OnStopPattern(); }

 private:
  Routine Act(std::string patternKey);

  RoutineHandle acting_;
  MonsterWorldBossPatternCaptureSystem captureSys_;
};

}  // namespace Tessera
