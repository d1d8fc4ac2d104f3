// The fight for a chapter: three rounds of monsters. If the chapter has a boss, he appears in the last round.
// Only a victory costs a ticket or a free point. Choose the chapter before starting:
//
//   RunData<StageContainer>().SetPlayDungeonKey("Content_Dungeon_Mithril", 3);
//   StageStartSystem::OnStart(StageEnum::Dungeon);
#pragma once

namespace Tessera {

class MonsterEntity;
struct DungeonChapterInfo;
struct StageCourse;

namespace StageDungeonPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageDungeonPlaySystem

namespace MonsterDungeonMonsterSpawnSystem {
void OnStartMonsterSpawn(const DungeonChapterInfo& info);
}  // namespace MonsterDungeonMonsterSpawnSystem
namespace MonsterDungeonBossSpawnSystem {
MonsterEntity* OnStartBossSpawn(const DungeonChapterInfo& info);
}  // namespace MonsterDungeonBossSpawnSystem

}  // namespace Tessera
