// An episode: its dialogue, then a fight in which the boss and all other monsters must be defeated. Losing
// and leaving cost nothing. StoryStartSystem starts it.
#pragma once

namespace Tessera {

class MonsterEntity;
struct StageCourse;
struct StoryEpisodeInfo;

namespace StageStoryPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageStoryPlaySystem

namespace MonsterStoryMonsterSpawnSystem {
void OnStartMonsterSpawn(const StoryEpisodeInfo& info);
}  // namespace MonsterStoryMonsterSpawnSystem
namespace MonsterStoryBossSpawnSystem {
MonsterEntity* OnBossSpawn(const StoryEpisodeInfo& info);
}  // namespace MonsterStoryBossSpawnSystem

}  // namespace Tessera
