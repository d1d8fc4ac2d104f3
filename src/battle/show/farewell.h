// The picture of somebody who leaves after a victory: it waves, hops into its own light and is gone. Of the
// pooled template "Farewell", since friends themselves leave at once, and the hero soon after.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class PlayerEntity;

class Farewell : public Component {
 public:
  static void Equip(SceneObject& object);
  // `later`: seconds until it hops; `height` in units.
  static void Show(const PlayerEntity& unit, double later, double height);

 private:
  Routine Leave(double later, double height);
};

}  // namespace Tessera
