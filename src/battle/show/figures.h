// How a fighter appears on the field: its picture, place and size, for monsters and characters alike.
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

  // Returns the position of the feet. It can differ from the unit's position in the fight, because pictures
  // make room for each other. The place and the sizes are in units of the field.
  Vec2 Place() const;
  double HalfWidth() const;
  double Height() const;
  double FaceFrom() const;  // where the face begins, as a share of the height
  double HalfPicture() const;
  bool IsSeenRight() const;  // whether the picture faces right or is about to
};

}  // namespace Tessera
