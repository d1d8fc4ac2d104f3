// An episode: its talk, and then a fight that everybody has to lose, the boss and those around it. Losing and
// leaving cost nothing. StoryStartSystem starts it.
#pragma once

namespace Tessera {

struct StageCourse;

namespace StageStoryPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageStoryPlaySystem

}  // namespace Tessera
