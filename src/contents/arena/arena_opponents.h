// The four opponents to choose from: players with a similar rank on the stage leaderboard, and bots if there
// are too few. The list is saved. An opponent stays in it until he is challenged, until the player pays for
// new ones, or until the day ends.
//
//   ArenaOpponentLoadSystem::OnPlayerListToContactList();  // if there are fewer than four
//   for (const ArenaContactPlayerRowData& row : ArenaOpponentLoadSystem::GetList()) ...
#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Tessera {

struct ArenaContactPlayerRowData;
struct OnlineBattleData;

namespace ArenaCheckSystem {
bool IsOpponentPlayerFull();
bool IsOpponentListNewDay();
}  // namespace ArenaCheckSystem

namespace ArenaOpponentLoadSystem {
std::vector<ArenaContactPlayerRowData>& GetList();
// Fills the list with players of a similar rank. If fewer than four have been loaded, adds bots.
void OnPlayerListToContactList();
}  // namespace ArenaOpponentLoadSystem

namespace ArenaOpponentPlayerResetSystem {
void OnReset();
}  // namespace ArenaOpponentPlayerResetSystem

namespace ArenaBotSetSystem {
// Creates a bot with 80 to 110 % of the player's damage and HP.
void OnSetBot(const std::string& botId, std::string_view botNickname);
}  // namespace ArenaBotSetSystem

namespace ArenaContactPlayerSystem {
// Removes an opponent who was challenged, to make room for another.
void OnUsePlayer(std::string_view playfabId);
}  // namespace ArenaContactPlayerSystem

namespace ArenaOnlineBattleDataSystem {
// The battle data of the challenged opponent. nullptr if there is none or it isn't loaded.
const OnlineBattleData* GetChallengePlayerOnlineBattleData();
}  // namespace ArenaOnlineBattleDataSystem

}  // namespace Tessera
