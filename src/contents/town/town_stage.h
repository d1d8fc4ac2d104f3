// Stages without a fight: the town, where the hero walks about and meets people, and the prison. Another
// stage ends them, and everything is as it was.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StartHomeTownPlaySystem {
extern const StageCourse kCourse;  // also of the town that is shared
}  // namespace StartHomeTownPlaySystem

namespace StagePrisonPlaySystem {
extern const StageCourse kCourse;
}  // namespace StagePrisonPlaySystem

}  // namespace Tessera
