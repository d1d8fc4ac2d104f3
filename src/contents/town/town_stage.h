// Stages without a fight: the town, where the hero walks around and meets people, and the prison. They last
// until another stage begins.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StartHomeTownPlaySystem {
extern const StageCourse kCourse;  // for StageEnum::HomeTown and StageEnum::MultiHomeTown
}  // namespace StartHomeTownPlaySystem

namespace StagePrisonPlaySystem {
extern const StageCourse kCourse;
}  // namespace StagePrisonPlaySystem

}  // namespace Tessera
