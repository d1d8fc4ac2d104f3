// Size, speed and looks of individual monsters.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "battle/monsters/monster_table.h"

namespace Tessera {

class MonsterEntity;

namespace MonsterSizeSystem {
void OnSetSize(MonsterEntity& monster, double size);
}  // namespace MonsterSizeSystem

namespace MonsterMoveSpeedSystem {
void OnSetSpeed(MonsterEntity& monster, std::string_view statKey);
void OnSetSpeed(MonsterEntity& monster, double speed);
void OnSetRandomSpeed(MonsterEntity& monster, double start, double end);
}  // namespace MonsterMoveSpeedSystem

// Sets a monster's picture, shadow and style of movement, and fits its collider to the shadow.
namespace MonsterSpriteSheetAnimationChangeSystem {
void OnSetAnimation(MonsterEntity& monster, std::string_view imageAddress);
}  // namespace MonsterSpriteSheetAnimationChangeSystem

// Requests the pictures of monsters that will soon appear, so that they are loaded in advance.
void ExpectMonsters(const std::vector<std::string>& monsterKeys);

namespace MonsterHumanSkinSystem {
void OnSetSkin(MonsterEntity& monster, const MonsterHumanInfo& info);
// Does nothing if the table has no clothes for the key.
void OnSetSkin(MonsterEntity& monster, std::string_view monsterKey);
}  // namespace MonsterHumanSkinSystem

namespace MonsterElementalSystem {
std::string GetElementalIcon(ElementalEnum element);  // the path of a picture
}  // namespace MonsterElementalSystem

namespace MonsterElementalFamilyGuildSystem {
// Shows for a moment which family a human monster belongs to.
void OnShowGuildInfoEntity(MonsterEntity& monster);
}  // namespace MonsterElementalFamilyGuildSystem

}  // namespace Tessera
