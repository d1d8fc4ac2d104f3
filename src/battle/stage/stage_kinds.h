// The differences between the kinds of stage. Each kind is a row in game/stage_kinds.cpp. Code that depends
// on the kind reads the row of the stage being played:
//
//   if (StageKind::Played().isHarmless) return;
#pragma once

#include <span>
#include <vector>

#include "battle/monsters/monster_spawn.h"
#include "battle/stage/stage_records.h"
#include "battle/stage/stage_screens.h"

namespace Tessera {

struct StageCourse;

struct StageKind {
  enum class Menus { All, AllButContents, None };

  static void SetAll(std::span<const StageKind> rows);
  static const StageKind& Of(StageEnum type);
  static const StageKind& Played();

  StageEnum type = StageEnum::None;
  const StageCourse* course = nullptr;  // nullptr if this kind can't be played

  // --- Deaths

  std::vector<void (*)(const MonsterEntity&)> whenMonsterDies = {};
  void (*whenHeroDies)() = nullptr;   // if nullptr, the main stage begins
  void (*whenOtherDies)() = nullptr;  // if nullptr, the fighter leaves the field

  // --- Hits

  bool isRecorded = false;  // the damage dealt is added up
  bool isHarmless = false;  // nobody loses HP
  bool hasPush = true;      // basic attacks, except those of partners, push monsters back
  bool hasRush = false;     // units take a small step forward with each basic attack

  // --- Fighters

  bool hasPartners = true;
  double heroHpFactor = 1;  // large in duels, so that they last longer
  MonsterSpawnRule monsters = {};
  MonsterSpawnRule boss = {.isBoss = true};

  // --- Screens

  StageScreens shows = {}, hides = {};
  Menus menus = Menus::All;  // the menus that can be opened
};

}  // namespace Tessera
