// The leaderboards of the back end. Every game server has its own, with names such as "Arena@1". The boards
// differ in how a new value is combined with the stored one, and in when a new season begins.
#pragma once

#include "services/playfab.h"
#include "services/service_link.h"

namespace Tessera {

GetLeaderboardResult ReadLeaderboard(ServiceSession& session, const GetLeaderboardRequest& request);
GetLeaderboardResult ReadLeaderboardAroundPlayer(ServiceSession& session,
                                                 const GetLeaderboardAroundPlayerRequest& request);
void WriteStatistic(ServiceSession& session, const StatisticUpdate& update);

}  // namespace Tessera
