// A fighter as it is seen: monsters and characters alike have a picture, a place where it is shown, and a
// size.
#pragma once

#include "engine/vec2.h"

namespace Tessera {

class Animator;
class MonsterEntity;
class ObjectEntity;
class PlayerEntity;
class Renderer;
class SceneObject;
class SortingGroup;

struct Figure {
  SceneObject* object = nullptr;
  MonsterEntity* monster = nullptr;  // nullptr for characters
  SortingGroup* group = nullptr;
  Animator* animator = nullptr;
  Renderer* renderer = nullptr;
  bool isBoss = false;

  static Figure Of(const ObjectEntity& entity);

  // In units of the field. Its feet aren't always where the fight has them: pictures make room for each
  // other.
  Vec2 Place() const;
  double HalfWidth() const;
  double Height() const;
  double FaceFrom() const;  // the share of its height where its face begins
  double HalfPicture() const;
  bool IsSeenRight() const;  // it looks there
};

}  // namespace Tessera
