// An episode: its talk, and then a fight that everybody has to lose, the boss and those around it. Losing and
// leaving cost nothing. StoryStartSystem starts it.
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
