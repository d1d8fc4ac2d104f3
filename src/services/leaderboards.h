// The boards of the back end: one set a game server, named "Arena@1". What happens to a written value and
// when a new season begins differs from board to board.
#pragma once

#include "services/playfab.h"
#include "services/service_link.h"

namespace Tessera {

GetLeaderboardResult ReadLeaderboard(ServiceSession& session, const GetLeaderboardRequest& request);
GetLeaderboardResult ReadLeaderboardAroundPlayer(ServiceSession& session,
                                                 const GetLeaderboardAroundPlayerRequest& request);
void WriteStatistic(ServiceSession& session, const StatisticUpdate& update);

}  // namespace Tessera
