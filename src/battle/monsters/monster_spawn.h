// Brings monsters into the world. Every kind of stage does it in the same steps and differs by the rules of
// its row: where they stand, how much life they have, whom they go for. The main stage's spawns stand here,
// those of a content with its stage.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "battle/monsters/monster_targeting.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;

// What the monsters of one kind of stage have in common.
struct MonsterSpawnRule {
  enum class Place { Anywhere, Side, Middle };
  enum class Hp { ByLevel, ByLevelLessDecrease, Endless };

  Place place = Place::Anywhere;
  Hp hp = Hp::ByLevel;
  double slowest = 0, fastest = 0;  // drawn in between; 0 for the speed of the stat row
  bool hasFamilies = false;         // human ones show theirs, and walk at a pace of their own
  int team = 2;
  MonsterTargetKindEnum target = MonsterTargetKindEnum::ToPlayer;
  bool isBoss = false;
};

struct MonsterSpawn {
  std::string_view key, statKey;
  int level = 1;
  double size = 1;
};

// Puts one monster into the world and starts it. nullptr when nothing is called so.
MonsterEntity* SpawnMonster(const MonsterSpawnRule& rule, const MonsterSpawn& what);

// Kinds to draw from, a place in each list for every kind.
struct MonsterKinds {
  const std::vector<std::string>&keys, &statKeys;
  const std::vector<float>& sizes;
  const std::vector<double>& weights;
};
// Each of the `count` monsters is drawn by weight. `then` gets it with the place of its kind.
void SpawnDrawnMonsters(const MonsterSpawnRule& rule, const MonsterKinds& kinds, int count, int level,
                        const std::function<void(MonsterEntity&, int)>& then = {});

namespace MonsterMainStageSpawnSystem {
// The monsters of one phase. Returns how many came.
int OnStartMainStageSpawn(int stageLevel);
}  // namespace MonsterMainStageSpawnSystem

namespace MonsterMainBossSpawnSystem {
// Into the stage that is being played.
MonsterEntity* OnStartMainStageSpawn(std::string_view bossKey);
}  // namespace MonsterMainBossSpawnSystem

namespace MonsterSpawnRandomPositionSystem {
void OnSetRandPosition(MonsterEntity& monster);
void OnSetSidePosition(MonsterEntity& monster);  // far to the left or right
void OnSetTargetPosition(MonsterEntity& monster, Vec2 position);
}  // namespace MonsterSpawnRandomPositionSystem

}  // namespace Tessera
