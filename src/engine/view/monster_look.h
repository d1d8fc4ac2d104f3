// What the artists noted about each monster, fairy and pet beside its picture.
#pragma once

#include <string>
#include <string_view>

#include "engine/scene_object.h"
#include "engine/vec2.h"

namespace Tessera {

struct MonsterLook {
  double height = 220;          // art units, for labels above the head
  std::string motion = "walk";  // the style in which it moves, see Animator::SetStyle
  // Where a boss's wings and head are joined to its body, in art units.
  Vec2 backJoint{0, -200}, headJoint{0, -250};

  // By the path of its picture, "Monster/<name>"; nullptr for an unknown one.
  static const MonsterLook* Find(std::string_view picture);
  // The same, with what most monsters have for an unknown one.
  static const MonsterLook& Of(std::string_view picture);
};

// Gives the object its picture, its way of moving and its shadow. The sprite and animator must be there.
void ShowMonster(SceneObject& object, std::string_view picture);

}  // namespace Tessera
