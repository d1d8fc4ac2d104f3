// What sets one kind of stage apart from the next: a row each of game/stage_kinds.cpp. Whoever has to know
// asks the row of the stage being played:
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
  const StageCourse* course = nullptr;  // none for what can't be played

  // --- Deaths

  std::vector<void (*)(const MonsterEntity&)> whenMonsterDies = {};  // in this order
  void (*whenHeroDies)() = nullptr;                                  // otherwise the main stage begins again
  void (*whenOtherDies)() = nullptr;                                 // otherwise the fighter leaves

  // --- Hits

  bool isRecorded = false;  // the damage counts for the result
  bool isHarmless = false;  // nobody loses life
  bool hasPush = true;      // a blow pushes monsters back
  bool hasRush = false;     // and takes its fighter a small step forward

  // --- Who fights

  bool hasPartners = true;
  double heroHpFactor = 1;  // duels last longer
  MonsterSpawnRule monsters = {};
  MonsterSpawnRule boss = {.isBoss = true};

  // --- Screens

  StageScreens shows = {}, hides = {};
  Menus menus = Menus::All;  // that can be opened
};

}  // namespace Tessera
