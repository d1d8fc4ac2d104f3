// The fight against a wanted one: the next mission, whichever was looked at. Only the boss counts; who wins
// is paid, losing costs nothing.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StageWantedPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageWantedPlaySystem

}  // namespace Tessera
