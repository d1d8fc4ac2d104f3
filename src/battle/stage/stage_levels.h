// Stage levels count on without end; the table describes fifty steps. Level 51 is the first step of the
// second class, "2-1".
#pragma once

#include <string>
#include <string_view>

#include "battle/stage/stage_records.h"
#include "battle/stage/stage_table.h"

namespace Tessera {

class StageDataInfoSystem {
 public:
  // nullptr and a warning when the table lacks the step.
  const StageInfo* GetStageInfo(int stageLevel) const;
  const StageInfo* GetPlayStageInfo() const;
  int GetPlayStageLevel() const;
  int GetMaxPlayStage() const;  // the highest reached
  StageEnum GetPlayStageType() const;
};

class StageMainStageLevelSystem {
 public:
  std::string GetStageName(int stageLevel) const;
  // Of the stage being played when `stageLevel` is 0.
  void GetOutPlayStageClassAndStep(int& stageClass, int& stageStep, int stageLevel = 0) const;
  // Where the player last met a monster: the nearest stage up to the highest reached.
  std::string GetSpawnStageName(std::string_view monsterKey) const;

  void OnPlusStageLevel();
  void OnSetNextPlayStage();
};

}  // namespace Tessera
