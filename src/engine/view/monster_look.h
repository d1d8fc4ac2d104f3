// How the pictures of monsters, fairies and pets move, and how high they are.
#pragma once

#include <string>
#include <string_view>

#include "engine/ordered_map.h"
#include "engine/record.h"
#include "engine/resources.h"
#include "engine/vec2.h"

namespace Tessera {

class SceneObject;

// The motion styles of monsters, fairies and pets, by the paths of their pictures.
struct MotionSTO : Table<MotionSTO> {
  static constexpr std::string_view kName = "MotionSTO";
  OrderedMap<std::string, std::string> Dic;
  RECORD_FIELDS(Dic)
};

struct MonsterLook {
  std::string motion = "walk";  // see Animator::SetStyle
  // The joints of the back and front layers, such as a boss's wings and head, in art units.
  Vec2 backJoint{0, -200}, headJoint{0, -250};

  // Returns the look of a picture, such as "Monster/<name>", or nullptr if it is unknown.
  static const MonsterLook* Find(std::string_view picture);
  // Returns the look of a picture, or the default look if the picture is unknown.
  static const MonsterLook& Of(std::string_view picture);
};

// Returns the height from the feet to the top in art units, or a default height if the picture is unknown.
double PictureHeight(std::string_view picture);

// Gives the object its picture, motion style and shadow. The object must already have a SpriteRenderer and,
// if it moves, an Animator of its own or in a parent.
void ShowMonster(SceneObject& object, std::string_view picture);

}  // namespace Tessera
