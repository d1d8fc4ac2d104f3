// Each source of strength writes its own record. A new source is one row in stat_sources.cpp.
#pragma once

namespace Tessera {

// All records anew, and the battle data that follow from them.
void RenewAllStats();

}  // namespace Tessera
