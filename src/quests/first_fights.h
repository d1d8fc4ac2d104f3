// The first minutes belong to the fight. They end with the stages won, and for whoever stays on the first one
// with as many monsters.
#pragma once

namespace Tessera::FirstFights {

// Until the third victory: what opens by itself waits (game/news.cpp), and no red dot calls.
bool AreOn();
// Up to the first wall, where everything that strengthens is needed: one red dot at a time
// (quests/new_icons.h).
bool IsWallAhead();

}  // namespace Tessera::FirstFights
