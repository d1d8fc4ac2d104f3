// Registers the template of characters and lets the player move the hero.
#pragma once

#include "battle/units/unit_animation.h"
#include "battle/units/unit_labels.h"
#include "core/managers/singleton.h"

namespace Tessera {

class PlayerManager : public Singleton<PlayerManager> {
 public:
  // Adds the templates of characters, HP bars and effects to the pools.
  void OnInit();

  PlayerCustomMoveSystem CustomMoveSys;
};

}  // namespace Tessera
