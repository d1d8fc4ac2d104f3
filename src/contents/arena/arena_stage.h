// A duel with another player's character or a bot. The first fighter to fall loses. If time runs out, the
// player wins only if he has lost less HP than his opponent. Choose the opponent before starting:
//
//   RunData<ArenaDuel>().ArenaChallengePlayerPlayfabId = id;  // his battle data must be loaded
//   StageStartSystem::OnStart(StageEnum::Arena);
#pragma once

#include <string>

#include "engine/tracked.h"

namespace Tessera {

class PlayerEntity;
struct StageCourse;

struct ArenaDuel {
  std::string ArenaChallengePlayerPlayfabId;
  Handle<PlayerEntity> ArenaOtherPlayerEnt;  // the opponent, once he is on the field
};

namespace StageArenaPlaySystem {
extern const StageCourse kCourse;
}  // namespace StageArenaPlaySystem

}  // namespace Tessera
