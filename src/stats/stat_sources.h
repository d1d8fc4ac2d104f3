// Each row of stat_sources.cpp is a function that writes the stats of one source. Code that changes a
// source's inputs must call its function again.
#pragma once

namespace Tessera {

// Recomputes the stats of all sources in stat_sources.cpp, and the hero's battle data.
void RenewAllStats();

}  // namespace Tessera
