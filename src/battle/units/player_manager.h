// The templates of units, and the player's hand on the hero.
#pragma once

#include "battle/units/unit_animation.h"
#include "battle/units/unit_labels.h"
#include "core/managers/singleton.h"

namespace Tessera {

class PlayerManager : public Singleton<PlayerManager> {
 public:
  // Makes the templates of units known to the pools.
  void OnInit();

  PlayerCustomMoveSystem CustomMoveSys;
};

}  // namespace Tessera
