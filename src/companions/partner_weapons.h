// The weapons of the hero's partners. The partners themselves don't appear in the fight.
#pragma once

#include <cstdint>
#include <string_view>

namespace Tessera {

namespace PartnerWeaponRecordSystem {
// Every copy is a piece of its own, with a number that no other piece ever had.
void OnAddPartnerWeapon(std::string_view itemKey, int64_t itemAmount);
}  // namespace PartnerWeaponRecordSystem

namespace PartnerSpawnSystem {
inline void OnAllPartnerSpawnAndStart() {}
}  // namespace PartnerSpawnSystem
namespace PartnerClearSystem {
inline void OnPartnerAllClearAndRemove() {}
}  // namespace PartnerClearSystem

// Summons for an advertisement are given anew each day.
void ResetDailySummons();

}  // namespace Tessera
