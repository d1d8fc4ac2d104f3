// The four who can be challenged: players from around one's own place on the ranking of stages, and made-up
// ones where there are too few. They are kept with the player until they are fought, exchanged for a price,
// or the day ends.
//
//   ArenaOpponentLoadSystem::OnPlayerListToContactList();  // up to four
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
// Fills the list from the players around, as far as they are known.
void OnPlayerListToContactList();
}  // namespace ArenaOpponentLoadSystem

namespace ArenaOpponentPlayerResetSystem {
void OnReset();
}  // namespace ArenaOpponentPlayerResetSystem

namespace ArenaBotSetSystem {
// Makes a character that is a little weaker or stronger than the player's own.
void OnSetBot(const std::string& botId, std::string_view botNickname);
}  // namespace ArenaBotSetSystem

namespace ArenaContactPlayerSystem {
// He was challenged and makes room for another.
void OnUsePlayer(std::string_view playfabId);
}  // namespace ArenaContactPlayerSystem

namespace ArenaOnlineBattleDataSystem {
const OnlineBattleData* GetChallengePlayerOnlineBattleData();  // nullptr when nobody was challenged
}  // namespace ArenaOnlineBattleDataSystem

}  // namespace Tessera
