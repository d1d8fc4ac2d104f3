// Shows the death of a monster: its picture is thrown back by the last hit and vanishes where it lands, so
// that it doesn't cover the loot. The death of a boss takes longer. Human monsters just disappear in smoke.
// The picture is an object of its own, from the pool "MonsterFall", because the monster returns to its pool
// at once.
#pragma once

#include <functional>

#include "engine/component.h"
#include "engine/routine.h"

namespace Tessera {

class MonsterEntity;
class SpriteRenderer;
struct Blow;

class MonsterFall : public Component {
 public:
  static void Equip(SceneObject& object);
  static void Show(const MonsterEntity& monster);

 private:
  Routine Fly(Blow blow);
  Routine Burst(double side);
  // Animates the picture for `seconds`; `share` rises from 0 to 1. Ends the previous animation.
  void Change(double seconds, std::function<void(double share)> change);

  SpriteRenderer* sprite_ = nullptr;
};

}  // namespace Tessera
