#include "services/leaderboards.h"

#include <algorithm>
#include <charconv>

#include "services/population.h"
#include "services/store_content.h"

namespace Tessera {

namespace {

enum class Aggregation { Last, Sum, Largest };
enum class Season { Endless, Week, Month };  // weeks begin on Mondays at 01:00 UTC

struct BoardRule {
  std::string_view name;
  Aggregation aggregation = Aggregation::Last;
  Season season = Season::Endless;
  bool zeroWithdraws = false;
};

constexpr BoardRule kBoards[] = {
    {"Arena", Aggregation::Sum, Season::Week},
    {"WorldBoss", Aggregation::Largest, Season::Week},
    {"Deal", Aggregation::Last, Season::Month},
    {"Stage"},
    {"Tower"},
    {"Class"},
    {"Level"},
    {"Power"},
    {"TierB", Aggregation::Last, Season::Endless, /*zeroWithdraws=*/true},
    {"TierA", Aggregation::Last, Season::Endless, /*zeroWithdraws=*/true},
    {"TierS", Aggregation::Last, Season::Endless, /*zeroWithdraws=*/true},
};
constexpr int kMaxEntries = 100;

int SeasonVersion(Season season, DateTime now) {
  if (season == Season::Endless) return 0;
  const DateTime first = DateTime::Utc({.year = 2024});
  if (season == Season::Month) {
    const DateParts date = now.Parts();
    return std::max(0, (date.year - 2024) * 12 + date.month - 1);
  }
  constexpr double kHour = 3600, kWeek = 7 * 24 * kHour;
  // Weeks begin on Monday at 01:00 UTC, and 2024 began on a Monday.
  return int(std::max(0., (SecondsBetween(first, now) - kHour) / kWeek));
}

constexpr int kLastDay = 7;

// Returns the day of a weekly season: 1 from Monday at 01:00 UTC, kLastDay from Sunday at 01:00 UTC.
int DayOfSeason(DateTime now) {
  const int weekday = now.AddSeconds(-3600).DayOfWeek();
  return weekday == 0 ? kLastDay : weekday;
}

struct Board {
  const BoardRule* rule;
  std::string name;
  int currentVersion;
};

// Finds a board by its name, and refuses unknown names. Adds the invented players' scores if they are
// missing, but only for the current and the previous season.
Board Open(ServiceSession& session, const std::string& statistic, std::optional<int> version = {}) {
  const size_t sign = statistic.find('@');
  const std::string_view kind = std::string_view(statistic).substr(0, sign);
  const auto rule = std::find_if(std::begin(kBoards), std::end(kBoards),
                                 [&](const BoardRule& board) { return board.name == kind; });
  int serverNo = 0;
  if (sign != std::string::npos)
    std::from_chars(statistic.data() + sign + 1, statistic.data() + statistic.size(), serverNo);
  if (rule == std::end(kBoards) || statistic != std::string(kind) + "@" + std::to_string(serverNo) ||
      !IsGameServer(session.Store(), serverNo))
    Refuse(ServiceErrors::kInvalidRequest, "StatisticNotFound", "There is no statistic of that name.");

  const int current = SeasonVersion(rule->season, session.now);
  const int asked = version.value_or(current);
  if (asked == current || asked == current - 1)
    PopulateBoard(session.Store(), std::string(kind), serverNo, asked,
                  asked == current ? DayOfSeason(session.now) : kLastDay, session.now);
  return {&*rule, statistic, current};
}

std::vector<PlayerLeaderboardEntry> ReadEntries(Database& store, const std::string& board, int version,
                                                int start, int count) {
  std::vector<PlayerLeaderboardEntry> entries;
  auto rows = store.Query(
      "SELECT player, value, display_name, avatar_url FROM statistics JOIN accounts USING(player) "
      "WHERE board = ? AND version = ? ORDER BY value DESC, player LIMIT ? OFFSET ?",
      board, version, count, start);
  while (rows.Next()) {
    PlayerLeaderboardEntry& entry = entries.emplace_back();
    entry.PlayFabId = rows.Text(0);
    entry.StatValue = int(rows.Whole(1));
    entry.DisplayName = rows.OptionalText(2);
    entry.Position = start + int(entries.size()) - 1;
    entry.Profile = PlayerProfileModel{rows.OptionalText(3), entry.DisplayName, entry.PlayFabId};
  }
  return entries;
}

}  // namespace

GetLeaderboardResult ReadLeaderboard(ServiceSession& session, const GetLeaderboardRequest& request) {
  session.Player();
  const Board board = Open(session, request.StatisticName, request.Version);
  const int version = request.Version.value_or(board.currentVersion);
  auto entries = ReadEntries(session.Store(), board.name, version, std::max(0, request.StartPosition),
                             std::clamp(request.MaxResultsCount, 1, kMaxEntries));
  for (PlayerLeaderboardEntry& entry : entries) {
    if (!request.ProfileConstraints.ShowAvatarUrl) entry.Profile->AvatarUrl.reset();
    if (!request.ProfileConstraints.ShowDisplayName) entry.Profile->DisplayName.reset();
  }
  return {std::move(entries), version};
}

GetLeaderboardResult ReadLeaderboardAroundPlayer(ServiceSession& session,
                                                 const GetLeaderboardAroundPlayerRequest& request) {
  const std::string& player = session.Player();
  const Board board = Open(session, request.StatisticName, request.Version);
  const int version = request.Version.value_or(board.currentVersion);
  const int count = std::clamp(request.MaxResultsCount, 1, kMaxEntries);
  Database& store = session.Store();

  std::optional<int64_t> value;
  {
    auto own = store.Query("SELECT value FROM statistics WHERE board = ? AND version = ? AND player = ?",
                           board.name, version, player);
    if (own.Next()) value = own.Whole(0);
  }
  // A player without a score ranks behind everybody.
  auto ahead = store.Query(
      "SELECT count(*) FROM statistics WHERE board = ?1 AND version = ?2 "
      "AND (?3 OR value > ?4 OR (value = ?4 AND player < ?5))",
      board.name, version, !value, value.value_or(0), player);
  ahead.Next();
  const int position = int(ahead.Whole(0));
  const int start = std::max(0, value ? position - count / 2 : position - count + 1);
  const int length = value ? count : std::min(count - 1, position);
  return {ReadEntries(store, board.name, version, start, length), version};
}

void WriteStatistic(ServiceSession& session, const StatisticUpdate& update) {
  const std::string& player = session.Player();
  const Board board = Open(session, update.StatisticName);
  Database& store = session.Store();
  if (board.rule->zeroWithdraws && update.Value == 0) {
    store.Run("DELETE FROM statistics WHERE board = ? AND version = ? AND player = ?", board.name,
              board.currentVersion, player);
    return;
  }
  int64_t value = update.Value;
  auto stored = store.Query("SELECT value FROM statistics WHERE board = ? AND version = ? AND player = ?",
                            board.name, board.currentVersion, player);
  if (stored.Next()) {
    if (board.rule->aggregation == Aggregation::Sum) value += stored.Whole(0);
    if (board.rule->aggregation == Aggregation::Largest) value = std::max(value, stored.Whole(0));
  }
  value = std::clamp<int64_t>(value, INT32_MIN, INT32_MAX);
  store.Run("INSERT OR REPLACE INTO statistics VALUES(?, ?, ?, ?)", board.name, board.currentVersion, player,
            value);
}

}  // namespace Tessera
