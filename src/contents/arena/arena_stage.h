// A duel with another player's character. Whoever falls first loses, and when the time runs out, whoever has
// lost more life. Who starts it says first against whom:
//
//   RunData<ArenaDuel>().ArenaChallengePlayerPlayfabId = id;  // whose character is known
//   StageStartSystem::OnStart(StageEnum::Arena);
#pragma once

#include <string>

#include "engine/tracked.h"

namespace Tessera {

class PlayerEntity;
struct StageCourse;

struct ArenaDuel {
  std::string ArenaChallengePlayerPlayfabId;
  Handle<PlayerEntity> ArenaOtherPlayerEnt;  // once he stands on the field
};

namespace StageArenaPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageArenaPlaySystem

}  // namespace Tessera
