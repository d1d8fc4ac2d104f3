// The picture of a friend who leaves after a victory: it waves, hops into its own light and is gone. Of the
// pooled template "Farewell", since the friend itself has left at once.
#pragma once

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class PlayerEntity;

class Farewell : public Component {
 public:
  static void Equip(SceneObject& object);
  // `later`: seconds until it hops.
  static void Show(const PlayerEntity& unit, double later);

 private:
  Routine Leave(double later);
};

}  // namespace Tessera
