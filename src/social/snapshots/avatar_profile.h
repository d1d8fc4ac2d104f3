// The player's look in rankings and in the arena's list of opponents. It is stored as a text in his account's
// profile: the numbers of his costume, weapon and tier, in a row for each game server he plays on.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/record.h"
#include "services/playfab.h"

namespace Tessera {

struct AvatarUrlContainer {
  enum { ServerNo, SkinIndexNo, WeaponIndexNo, RankTier, Count };  // indices into a row
  std::vector<std::vector<int>> L;
  RECORD_FIELDS(L)
};

// The avatar text in a profile; empty if there is none.
std::string GetAvatarText(const std::optional<PlayerProfileModel>& profile);

namespace ServerAvatarDataSaveSystem {
// Call when the player's look has changed. Sends it a minute later, once for all changes until then.
void OnSaveWait();
// Parses an avatar text. Returns no rows if it is invalid, and leaves out rows that are too short.
AvatarUrlContainer GetJsonToStruct(std::string_view json);
// Returns `text`, the player's own avatar text, updated with his current look on this game server. Returns an
// empty text if `text` is invalid.
std::string GetTextWithPresentLook(std::string_view text);
}  // namespace ServerAvatarDataSaveSystem

}  // namespace Tessera
