// The course that all stages take, from the wall that hides the beginning to the one that falls at the end. A
// kind of stage brings its numbers and what only it does, and names them in its row:
//
//   const StageCourse kTrial{.find = FindTrial, .bringEnemies = BringBoss, .win = {.atOnce = PayReward}};
//
// All enemies dead, the stage's victory and fail events, its time and its exit end it: only the first of them
// counts. A stage whose row is missing gives way to the main stage. A kind whose row shows the battle bar
// gets all of it that its fight has.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "battle/stage/stage_records.h"
#include "engine/routine.h"

namespace Tessera {

struct StageKind;

// What the tables say about the stage that is about to begin.
struct StageField {
  std::string map;    // "" for that of the stage before
  float seconds = 0;  // to win in; 0 where nobody fights
};

// Seconds.
struct StageFade {
  double in = 0, hold = 0, out = 0;
};

struct StageEnding {
  enum class Picture { BlackWall, Defeat, HeroLeaves };

  void (*atOnce)() = nullptr;  // what it brings, before anything is shown
  double untilReward = 0;      // the popup with what StageRewardSystem gave; left out when that was nothing
  double untilPicture = 0;
  Picture picture = Picture::BlackWall;
  StageFade fade = {};
  Routine (*whileFading)() = nullptr;  // has to end before the next stage
  double untilNext = 0;                // from then on
  StageEnum (*next)() = nullptr;       // otherwise the main stage
};

struct StageCourse {
  Routine (*prepare)() = nullptr;  // what has to be known before the field is, as an opponent and his stage
  std::optional<StageField> (*find)() = nullptr;  // nothing when there is no such row

  std::string_view music = "Sound_Boss_BGM";  // blank: what plays goes on
  StageFade wall = {0, 2, .5};
  double untilFirstPhase = 0;
  void (*whenArrived)() = nullptr;  // a talk begins, an opponent is looked for
  bool (*isReady)() = nullptr;      // what the first phase waits for

  // In the pause between two phases the hero leaves and returns.
  int phases = 1;
  bool isTimedInPauses = false;
  void (*beginPhase)(int phase) = nullptr;  // its pause begins
  double untilEnemies = 1;
  double (*bringEnemies)(int phase) = nullptr;  // tells how long it is until they fight
  void (*beginFight)() = nullptr;
  bool hasKillCounter = false;      // in the battle bar
  bool (*isWonOnTime)() = nullptr;  // when the time runs out; otherwise that is a defeat

  StageEnding win, loss;
};

namespace StageRewardSystem {
// For an ending: rolls the pack and gives it at once; the popup follows when the ending says.
void OnGive(std::string_view packKey);
}  // namespace StageRewardSystem

namespace StageCourseSystem {
// The whole stage. `isSameKind`: as the one before it, so that only the fight changes.
Routine _OnStart(const StageKind& kind, bool isSameKind);
}  // namespace StageCourseSystem

}  // namespace Tessera
