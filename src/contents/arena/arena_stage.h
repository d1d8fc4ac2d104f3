// A duel with another player's character. Whoever falls first loses, and when the time runs out, whoever has
// lost more life. Who starts it says first against whom:
//
//   RunData<ContentContainer>().ArenaChallengePlayerPlayfabId = id;  // whose character is known
//   StageStartSystem::OnStart(StageEnum::Arena);
#pragma once

namespace Tessera {

struct StageCourse;

namespace StageArenaPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageArenaPlaySystem

}  // namespace Tessera
