// Each function in the list kSources (stat_sources.cpp) writes the stats of one source, such as the equipped
// weapon. After a change to a source, call that source's function again.
#pragma once

namespace Tessera {

// Recomputes the stats of all sources in stat_sources.cpp, and the hero's battle data.
void RenewAllStats();

}  // namespace Tessera
