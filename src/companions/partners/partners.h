// The partners that the player has met. Copies of a partner are spent to raise his level. At the maximum
// level, they can be merged into copies of the next partner. Up to three partners fight beside the hero.
#pragma once

#include <cstdint>
#include <string_view>

#include "companions/partners/partner_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace PartnerInfoSystem {
const PartnerInfo* GetPartnerInfo(std::string_view partnerKey);  // an unknown key is reported
// Returns the number of copies needed for the level after `level`. 0 if there is no such level.
int64_t GetPartnerMergeNeedAmount(int level);
// Returns the number of copies that the partner's next level costs or, at the maximum level, a merge. 0 if
// the player hasn't met him.
int64_t GetPartnerNextLevelNeedAmount(std::string_view partnerKey);
}  // namespace PartnerInfoSystem

namespace PartnerRecordSystem {
ItemInventoryData* GetPartnerInventoryDataOrNull(std::string_view partnerKey);
int GetPartnerLevel(std::string_view partnerKey);
void OnAddPartner(std::string_view partnerKey, int64_t amount);
// If the player has fewer than `amount` copies, reports a fault and removes none.
void OnRemovePartner(std::string_view partnerKey, int64_t amount);
void OnLevelUpPartner(std::string_view partnerKey);
// These change only the record, not who is on the field.
void OnPartnerEquip(std::string_view partnerKey);
void OnPartnerUnEquip(std::string_view partnerKey);
}  // namespace PartnerRecordSystem

inline constexpr int kMaxPartnersEquipped = 3;

namespace PartnerCheckSystem {
bool IsHavePartner(std::string_view partnerKey);
bool IsEquipPartner(std::string_view partnerKey);
bool IsLevelMax(std::string_view partnerKey);
bool IsLastPartner(std::string_view partnerKey);
bool IsEquipMax();
bool IsPossibleMergeOrLevelUp(const ItemInventoryData& partnerData);
}  // namespace PartnerCheckSystem

namespace PartnerMergeOrLevelUpSystem {
// If there are enough copies, raises the partner by one level or, at the maximum level, merges his copies up
// to `maxMerges` times.
bool OnSetMergeOrLevelUpProcess(const ItemInventoryData& partnerData, int64_t maxMerges = 1);
// Levels up and merges all partners as far as their copies allow. A partner whom the player gets for the
// first time by a merge isn't upgraded until the next call.
bool OnRaiseAllPartners();
}  // namespace PartnerMergeOrLevelUpSystem

}  // namespace Tessera
