// The sequence of steps that all stages follow, from the black screen at the beginning to the switch to the
// next stage. Each kind of stage describes its timing and its own steps in a StageCourse. The kind's row in
// game/stage_kinds.cpp points to it:
//
//   const StageCourse kTrial{.find = FindTrial, .bringEnemies = BringBoss, .win = {.atOnce = PayReward}};
//
// The result is decided when the kill counter of the last phase reaches its goal, by the victory or fail
// event, by a time-out or by the exit button, whichever comes first. If a kind shows the battle bar, the bar
// has an exit button and, if they apply, the time, damage, kills and rounds.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "battle/stage/stage_records.h"
#include "engine/routine.h"

namespace Tessera {

struct StageKind;

// Table data of the stage that is about to begin.
struct StageField {
  std::string map;    // "" to keep the map of the previous stage
  float seconds = 0;  // time limit; 0 for none, as in towns
};

// Duration of each part of a fade, in seconds.
struct StageFade {
  double in = 0, hold = 0, out = 0;
};

struct StageEnding {
  enum class Picture { BlackWall, Defeat, HeroLeaves };

  void (*atOnce)() = nullptr;  // called as soon as the stage has ended
  double untilReward = 0;      // seconds to the popup with the rewards; skipped if there are none
  double untilPicture = 0;
  Picture picture = Picture::BlackWall;
  StageFade fade = {};
  Routine (*whileFading)() = nullptr;  // the next stage begins only after this has ended
  double untilNext = 0;                // seconds to the next stage, after `whileFading` has ended
  StageEnum (*next)() = nullptr;       // returns the next stage; if nullptr, the main stage follows
};

struct StageCourse {
  Routine (*prepare)() = nullptr;                 // loads what `find` needs, such as an opponent
  std::optional<StageField> (*find)() = nullptr;  // std::nullopt if the stage can't be played now

  std::string_view music = "Sound_Boss_BGM";  // empty: the current music continues
  StageFade wall = {0, 2, .5};
  double untilFirstPhase = 0;
  void (*whenArrived)() = nullptr;  // called before the first phase, for example to begin a dialogue
  bool (*isReady)() = nullptr;      // the first phase waits until this is true

  // In the pause between two phases the hero leaves and returns.
  int phases = 1;
  bool isTimedInPauses = false;
  void (*beginPhase)(int phase) = nullptr;  // called first in each phase, before the pause
  double untilEnemies = 1;
  double (*bringEnemies)(int phase) = nullptr;  // returns the seconds until the fight begins
  void (*beginFight)() = nullptr;
  bool hasKillCounter = false;  // the battle bar shows the number of kills
  // Returns whether a time-out is a victory. If nullptr, it is a victory only where nobody loses HP.
  bool (*isWonOnTime)() = nullptr;

  StageEnding win, loss;
};

namespace StageRewardSystem {
// Call this in StageEnding::atOnce. Opens the pack and gives its items immediately. The popup that shows them
// follows after `untilReward`.
void OnGive(std::string_view packKey);
}  // namespace StageRewardSystem

namespace StageCourseSystem {
// Starts the stage. `isSameKind`: the previous stage was of the same kind, so the black wall covers only the
// fight.
Routine _OnStart(const StageKind& kind, bool isSameKind);
}  // namespace StageCourseSystem

}  // namespace Tessera
