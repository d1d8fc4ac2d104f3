// Spawns monsters. The rules for their places, HP, speed and teams are in the row of the stage's kind
// (game/stage_kinds.cpp). Only the main stage's spawns are in this file. Other stages spawn their monsters in
// their own files.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "battle/monsters/monster_targeting.h"
#include "engine/vec2.h"

namespace Tessera {

class MonsterEntity;

// Rules for the monsters, or for the boss, of one kind of stage.
struct MonsterSpawnRule {
  enum class Place { Anywhere, Side, Middle };
  enum class Hp { ByLevel, ByLevelLessDecrease, Endless };

  Place place = Place::Anywhere;
  Hp hp = Hp::ByLevel;
  double slowest = 0, fastest = 0;  // range of the random speed; 0 for the speed in the stat row
  bool hasFamilies = false;         // human monsters show their family and walk at a random speed
  int team = 2;
  MonsterTargetKindEnum target = MonsterTargetKindEnum::ToPlayer;
  bool isBoss = false;
};

struct MonsterSpawn {
  std::string_view key, statKey;
  int level = 1;
  double size = 1;
};

// Spawns one monster and starts its behaviour. Returns nullptr if the table has no usable row for the key.
MonsterEntity* SpawnMonster(const MonsterSpawnRule& rule, const MonsterSpawn& what);

// Parallel lists: entry i of each describes one kind of monster.
struct MonsterKinds {
  const std::vector<std::string>&keys, &statKeys;
  const std::vector<float>& sizes;
  const std::vector<double>& weights;
};
// Spawns `count` monsters of random kinds, chosen by weight. Calls `then` with each monster and the index of
// its kind.
void SpawnRandomMonsters(const MonsterSpawnRule& rule, const MonsterKinds& kinds, int count, int level,
                         const std::function<void(MonsterEntity&, int)>& then = {});

namespace MonsterMainStageSpawnSystem {
// Spawns the monsters of one phase, without the boss, and returns their number.
int OnStartMainStageSpawn(int stageLevel);
}  // namespace MonsterMainStageSpawnSystem

namespace MonsterMainBossSpawnSystem {
// Spawns a boss with the level and stats of the stage being played.
MonsterEntity* OnStartMainStageSpawn(std::string_view bossKey);
}  // namespace MonsterMainBossSpawnSystem

namespace MonsterSpawnRandomPositionSystem {
void OnSetRandPosition(MonsterEntity& monster);
void OnSetSidePosition(MonsterEntity& monster);  // far to the left or right
void OnSetTargetPosition(MonsterEntity& monster, Vec2 position);
}  // namespace MonsterSpawnRandomPositionSystem

}  // namespace Tessera
