// Begins play, once per run, when the player's documents are loaded and the managers are initialised.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class PlayScene : public Component {
 public:
  void OnStart() override;

 private:
  Routine Run();
};

}  // namespace Tessera
