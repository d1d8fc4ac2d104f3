// The fight for a chapter: three rounds of its monsters, the last one with the dungeon's own opponent. Only a
// victory costs an entry. Who starts it says first which chapter:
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
