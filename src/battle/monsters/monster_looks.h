// What makes one monster look and move unlike the next.
#pragma once

#include <string>
#include <string_view>

#include "battle/monsters/monster_table.h"

namespace Tessera {

class MonsterEntity;

class MonsterSizeSystem {
 public:
  void OnSetSize(MonsterEntity& monster, double size);
};

class MonsterMoveSpeedSystem {
 public:
  void OnSetSpeed(MonsterEntity& monster, std::string_view statKey);
  void OnSetSpeed(MonsterEntity& monster, double speed);
  void OnSetRandomSpeed(MonsterEntity& monster, double start, double end);
};

// Gives a monster its picture, its shadow, its way of moving and a body as wide as it looks.
class MonsterSpriteSheetAnimationChangeSystem {
 public:
  void OnSetAnimation(MonsterEntity& monster, std::string_view imageAddress);
};

class MonsterHumanSkinSystem {
 public:
  void OnSetSkin(MonsterEntity& monster, const MonsterHumanInfo& info);
  // Leaves the figure as it is when the key has no clothes.
  void OnSetSkin(MonsterEntity& monster, std::string_view monsterKey);
};

class MonsterElementalSystem {
 public:
  std::string GetElementalIcon(ElementalEnum element) const;  // the path of a picture
};

class MonsterElementalFamilyGuildSystem {
 public:
  // Shows for a moment which family a human monster belongs to.
  void OnShowGuildInfoEntity(MonsterEntity& monster);
};

}  // namespace Tessera
