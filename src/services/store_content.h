// The local store's form and what it holds from the start: game servers, news, a live notice, coupons.
#pragma once

#include "engine/date_time.h"
#include "services/database.h"

namespace Tessera {

// Creates whatever is missing. Several games may do it at the same time.
void PrepareStore(Database& store, DateTime now);

// The servers named in the title data, as players find them in the list.
bool IsGameServer(Database& store, int serverNo);

}  // namespace Tessera
