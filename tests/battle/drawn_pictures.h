// Lets tests ask what the player sees of a figure.
#pragma once

#include <set>
#include <string>

#include "battle/units/player_entity.h"
#include "engine/scene_object.h"
#include "engine/view/rig_renderer.h"
#include "engine/view/sprite_list.h"

namespace Tessera {

// Returns the names of the pictures of which the figure consists, such as
// "Skin/Item_Skin_Player_04/Parts_Body".
inline std::set<std::string> DrawnPictures(const PlayerEntity& figure) {
  SpriteList drawn;
  figure.PlayerBody->Get<RigRenderer>()->Draw({}, {}, drawn);
  std::set<std::string> names;
  for (const Sprite& part : drawn.standing) names.insert(part.picture->name);
  return names;
}

}  // namespace Tessera
