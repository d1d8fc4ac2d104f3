// What one sees of a monster's coming, of the hits it takes and of its end. Nothing of it changes the fight.
#pragma once

#include "engine/routine.h"
#include "engine/scene_object.h"

namespace Tessera {

class Animator;
class MonsterEntity;
class SpriteRenderer;

// Pops out of the ground; a boss drops from the sky.
void ShowMonsterArrival(MonsterEntity& monster);

// Monsters that are pictures turn white for a moment when they are hit.
class MonsterFlashWhiteComponent : public Component {
 public:
  void OnFlash();
};

// The picture that a monster leaves behind: it is thrown back and is gone in a puff. Of the pooled template
// "MonsterFall", since the monster itself is back in its pool by then.
class MonsterFall : public Component {
 public:
  static void Equip(SceneObject& object);
  static void Show(const MonsterEntity& monster);

 private:
  Routine Fall(double seconds);

  Animator* animator_ = nullptr;
  SpriteRenderer* sprite_ = nullptr;
};

}  // namespace Tessera
