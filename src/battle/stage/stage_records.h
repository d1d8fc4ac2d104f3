// The kinds of stage, and the state of the stage being played.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "items/item_records.h"

namespace Tessera {

NAMED_ENUM(StageEnum, None, HomeTown, MultiHomeTown, MyHome, MainWorld, ClassChallenge, GeneralBoss,
           InfiniteTower, Dungeon, Wanted, Duel, Story, Prison, WorldBoss, DungeonBattle, Arena, Siege)

// State of the stage being played. It isn't saved.
struct StageContainer {
  bool isTown = false;
  bool IsEnding = false;  // the stage's result is decided
  StageEnum PlayStageType = StageEnum::None;
  StageEnum NextStageType = StageEnum::None;  // read by handlers that run when the current stage is left
  double HitDamage = 0;                       // damage dealt so far, if the kind of stage records it
  float TimerRemainSeconds = 0;
  float TimerMaxSeconds = 0;
  int GoalKillCount = 0;
  int CurrentKillCount = 0;
  std::string PlayDungeonKey;
  int PlayChapterIndex = 0;
  int CurrentPhase = 0;  // 0 before the first phase
  std::vector<ItemInventoryData> DropEventItemList;
  std::vector<ItemInventoryData> RewardItemList;  // already given, but not shown yet

  void SetHitDamageClear() { HitDamage = 0; }
  void AddHitDamage(double damage) { HitDamage += damage; }
  void SetTimer(float seconds) { TimerRemainSeconds = TimerMaxSeconds = seconds; }
  float GetTimerFillAmount() const { return TimerMaxSeconds > 0 ? TimerRemainSeconds / TimerMaxSeconds : 0; }
  void SetPlayDungeonKey(const std::string& dungeonKey, int chapterIndex) {
    PlayDungeonKey = dungeonKey;
    PlayChapterIndex = chapterIndex;
  }
};

}  // namespace Tessera
