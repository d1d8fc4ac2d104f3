// The fight against the world boss. Nobody brings him down: all that is struck within the time counts, and
// every end is a success. Who starts it has counted the fight (world_boss_day.h).
#pragma once

namespace Tessera {

struct StageCourse;

namespace StageWorldBossPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageWorldBossPlaySystem

}  // namespace Tessera
