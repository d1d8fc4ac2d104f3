// How the pictures of monsters, fairies and pets are to be moved.
#pragma once

#include <string>
#include <string_view>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "engine/vec2.h"

namespace Tessera {

class SceneObject;

// By the path of the picture: the style of its clips.
struct MotionSTO : Table<MotionSTO> {
  static constexpr std::string_view kName = "MotionSTO";
  OrderedMap<std::string, std::string> Dic;
  RECORD_FIELDS(Dic)
};

struct MonsterLook {
  std::string motion = "walk";  // the style in which it moves, see Animator::SetStyle
  // Where a boss's wings and head are joined to its body, in art units.
  Vec2 backJoint{0, -200}, headJoint{0, -250};

  // By the path of its picture, "Monster/<name>"; nullptr for an unknown one.
  static const MonsterLook* Find(std::string_view picture);
  // The same, with what most monsters have for an unknown one.
  static const MonsterLook& Of(std::string_view picture);
};

// From the feet to the top, in art units, for what hangs above the head.
double PictureHeight(std::string_view picture);

// Gives the object its picture, its way of moving and its shadow. The sprite and animator must be there.
void ShowMonster(SceneObject& object, std::string_view picture);

}  // namespace Tessera
