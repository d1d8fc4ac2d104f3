// The first minutes belong to the fight. They end with the third stage won, and for whoever stays on the
// first one with as many monsters.
#pragma once

namespace Tessera::FirstFights {

// Until the third victory: what opens by itself waits (game/news.cpp).
bool AreOn();

}  // namespace Tessera::FirstFights
