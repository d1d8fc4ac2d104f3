// The systems that all player-like units share. Each takes the unit it works on:
//
//   PlayerHpSystem::OnResetHp(unit);
#pragma once

#include "battle/units/unit_animation.h"
#include "battle/units/unit_behavior.h"
#include "battle/units/unit_damage.h"
#include "battle/units/unit_labels.h"
#include "battle/units/unit_looks.h"
#include "battle/units/unit_spawn.h"
#include "battle/units/unit_targeting.h"
#include "core/managers/singleton.h"
#include "stats/player_level.h"

namespace Tessera {

class PlayerManager : public Singleton<PlayerManager> {
 public:
  // Makes the templates of units known to the pools.
  void OnInit();

  PlayerCustomMoveSystem CustomMoveSys;
};

}  // namespace Tessera
