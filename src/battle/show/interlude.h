// The moments without a fight. The hero is away for a second between two phases and after a victory; it shall
// read as his doing: he leaps into the light and lands out of it, and never an empty field is all there is to
// see. What was won follows him. Waits and places are the stage's, this only shows them.
#pragma once

#include "engine/vec2.h"

namespace Tessera::Interlude {

// The last monster of a phase has fallen: everybody cheers, and the hero leaps away.
void OnPhaseOver();
// His friends are seen around the middle, where he will land.
void OnFriendsGather();
// He is there again.
void OnHeroBack();
// The stage is won. Before the helpers of the first stages leave.
void OnVictory();
// A boss falls: the picture stays with him.
void OnBossFalls();
// The stage is left, whatever it was showing.
void OnStop();

// Where loot goes meanwhile; its height is that of what it flies into. Nothing when it stays where it lies.
struct Goal {
  Vec2 place;
  double height = 0;
};
const Goal* LootGoal();

}  // namespace Tessera::Interlude
