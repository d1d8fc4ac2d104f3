// Animates the pauses between two phases, and the time after a victory. Between two phases the stage takes
// the hero off the field for a second, so he leaps away and lands again, while his friends and the loot
// gather.
#pragma once

#include "engine/vec2.h"

namespace Tessera::Interlude {

// Call this between two phases: the hero and his friends cheer, then he leaps away.
void OnPhaseOver();
// Sends the hero's friends to places around the middle of the field, where he will land.
void OnFriendsGather();
// Shows the hero landing. Call this when he is back on the field.
void OnHeroBack();
// Call this after a victory, before the stage removes any helpers. Everybody cheers. Then copies of the hero
// and the helpers leap away (see victory_exit.h). Partners stay.
void OnVictory();
// Call this when a boss falls. If this wins the stage, the camera then stays on the boss instead of moving to
// the hero.
void OnBossFalls();
// Ends the hero's leap and the gathering of the loot, for example because the player leaves the stage.
void OnStop();

// The destination of loot during an interlude: `height` above `place`, or the ground around `place` if
// `height` is 0.
struct Goal {
  Vec2 place;
  double height = 0;
};
// Returns nullptr if loot doesn't gather now.
const Goal* LootGoal();

}  // namespace Tessera::Interlude
