// What makes one monster look and move unlike the next.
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

// Gives a monster its picture, its shadow, its way of moving and a body as wide as it looks.
namespace MonsterSpriteSheetAnimationChangeSystem {
void OnSetAnimation(MonsterEntity& monster, std::string_view imageAddress);
}  // namespace MonsterSpriteSheetAnimationChangeSystem

// Has the pictures of monsters read that will come in a moment.
void ExpectMonsters(const std::vector<std::string>& monsterKeys);

namespace MonsterHumanSkinSystem {
void OnSetSkin(MonsterEntity& monster, const MonsterHumanInfo& info);
// Leaves the figure as it is when the key has no clothes.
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
