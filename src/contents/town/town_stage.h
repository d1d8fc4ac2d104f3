// Stages without a fight: the town, where the hero walks around and meets people, and the prison. They last
// until another stage begins.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StartHomeTownPlaySystem {
extern const StageCourse kCourse;  // also used for the shared town
}  // namespace StartHomeTownPlaySystem

namespace StagePrisonPlaySystem {
extern const StageCourse kCourse;
}  // namespace StagePrisonPlaySystem

}  // namespace Tessera
