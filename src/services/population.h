// Invents the other players of a game server: their names, costumes, scores, battle snapshots and a few chat
// messages. All this is created when it is first needed.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "services/database.h"

namespace Tessera {

// Creates the server's invented players, and their scores on this board in the season `version`, if they are
// missing. `day`: the day of a weekly season, from 1 to 7. The arena's scores grow on each day.
void PopulateBoard(Database& store, const std::string& board, int serverNo, int version, int day,
                   DateTime now);
// Creates the invented players of a chat channel's game server if they are missing. The channel's name ends
// in "@" and the number of the server.
void PopulateChannel(Database& store, const std::string& channel, DateTime now);

}  // namespace Tessera
