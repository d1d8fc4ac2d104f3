// How others see the player in rankings: a text in his account's profile tells by numbers what he wears, with
// a row for each game server he plays on.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/record.h"
#include "services/playfab.h"

namespace Tessera {

struct AvatarUrlContainer {
  enum { ServerNo, SkinIndexNo, WeaponIndexNo, RankTier, Count };  // the places in a row
  std::vector<std::vector<int>> L;
  RECORD_FIELDS(L)
};

// The text in somebody's profile; blank for one without.
std::string GetAvatarText(const std::optional<PlayerProfileModel>& profile);

namespace ServerAvatarDataSaveSystem {
// The player looks different now. A minute later it is sent, once for all changes in between.
void OnSaveWait();
// What stands in a profile; nothing for a text that can't be read, and no row that is too short.
AvatarUrlContainer GetJsonToStruct(std::string_view json);
// The player's own text with his present look on the server in play; nothing when it can't be read.
std::string GetTextWithPresentLook(std::string_view text);
}  // namespace ServerAvatarDataSaveSystem

}  // namespace Tessera
