// Turns the loaded player and the initialised managers into a running game, once a run.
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
