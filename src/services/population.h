// The other players of a game server: names, looks, scores on every board, battle snapshots and a little talk
// in the chat. They come when somebody first looks at a server's boards or joins its chat, and take part in
// every new season.
#pragma once

#include <string>

#include "engine/date_time.h"
#include "services/database.h"

namespace Tessera {

// Makes sure that the server has its people and that they have played on the board in that season.
void PeopleBoard(Database& store, const std::string& board, int serverNo, int version, DateTime now);
// The same for a channel of the chat, whose name ends in the server's number.
void PeopleChannel(Database& store, const std::string& channel, DateTime now);

}  // namespace Tessera
