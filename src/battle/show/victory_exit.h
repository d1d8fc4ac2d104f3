// Shows a unit leaving after a victory: it cheers, leaps up and disappears in a flash of light. The picture
// is an object of its own, from the pool "VictoryExit", because the stage hides the hero and removes the
// helpers of the first stages before the animation ends.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class PlayerEntity;

class VictoryExit : public Component {
 public:
  static void Equip(SceneObject& object);
  // Hides the unit's own picture until the next stage. The one shown instead cheers for kExitAt plus `later`
  // seconds and then leaps `height` units high.
  static void Show(const PlayerEntity& unit, double later, double height);

 private:
  Routine Leave(double later, double height);
};

}  // namespace Tessera
