// The boards of the back end: one set a game server, named "Arena@1". What happens to a written value and
// when a new season begins differs from board to board.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "services/playfab.h"
#include "services/service_link.h"

namespace Tessera {

enum class Aggregation { Last, Sum, Largest };
enum class Season { Endless, Week, Month };  // weeks begin on Mondays at 01:00 UTC

struct BoardRule {
  std::string_view name;
  Aggregation aggregation = Aggregation::Last;
  Season season = Season::Endless;
  bool zeroWithdraws = false;
};

int SeasonVersion(Season season, DateTime now);

GetLeaderboardResult ReadLeaderboard(ServiceSession& session, const GetLeaderboardRequest& request);
GetLeaderboardResult ReadLeaderboardAroundPlayer(ServiceSession& session,
                                                 const GetLeaderboardAroundPlayerRequest& request);
void WriteStatistic(ServiceSession& session, const StatisticUpdate& update);

}  // namespace Tessera
