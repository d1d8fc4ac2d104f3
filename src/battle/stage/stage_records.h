// The kinds of stage, and the one that is being played.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/enum_names.h"
#include "items/item_records.h"

namespace Tessera {

NAMED_ENUM(StageEnum, None, HomeTown, MultiHomeTown, MyHome, MainWorld, ClassChallenge, GeneralBoss,
           InfiniteTower, Dungeon, Wanted, Duel, Story, Prison, WorldBoss, DungeonBattle, Arena, Siege)

// The stage being played. Lasts as long as the game runs.
struct StageContainer {
  bool isTown = false;
  bool IsEnding = false;  // how it ends is decided
  StageEnum PlayStageType = StageEnum::None;
  StageEnum NextStageType = StageEnum::None;  // for what is put back when the one in play is left
  double HitDamage = 0;                       // dealt in a boss race
  float TimerRemainSeconds = 0;
  float TimerMaxSeconds = 0;
  int GoalKillCount = 0;
  int CurrentKillCount = 0;
  std::string PlayDungeonKey;
  int PlayChapterIndex = 0;
  int CurrentPhase = 0;  // from 1 on; one more than the last when the stage is won
  std::vector<ItemInventoryData> DropEventItemList;
  std::vector<ItemInventoryData> RewardItemList;  // given already, not yet shown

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
