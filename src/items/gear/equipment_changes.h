// What follows when the player's gear has changed: his strength, the red dots and the open lists come up to
// date. Call one of these after each change; the key names the kind of piece, and a draw's own key does so
// too.
#pragma once

#include <string_view>

namespace Tessera {

namespace EquipmentChangeSystem {
void OnEquipped(std::string_view itemKey);
// A level or an enchantment more. `isBurst`: a held button brings many of them.
void OnRaised(std::string_view itemKey, bool isBurst);
void OnMerged(std::string_view itemKey);
// New pieces from a draw, a box or a gift.
void OnReceived(std::string_view itemKey);
}  // namespace EquipmentChangeSystem

}  // namespace Tessera
