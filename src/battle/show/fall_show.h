// The picture that a monster leaves behind when it dies: it flies from the blow and is gone in a puff where
// it lands, so that its loot lies free to be seen. A boss takes its time. Of the pooled template
// "MonsterFall", since the monster itself is back in its pool by then.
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
  // Changes its look for so long.
  void Change(double seconds, std::function<void(double share)> change);

  SpriteRenderer* sprite_ = nullptr;
};

}  // namespace Tessera
