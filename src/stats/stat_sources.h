// Each source of strength writes its own record. A new source is one row in stat_sources.cpp. Whatever
// changes what it gives writes its record again.
#pragma once

namespace Tessera {

// All records anew, and the battle data that follow from them.
void RenewAllStats();

}  // namespace Tessera
