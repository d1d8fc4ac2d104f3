// The partners that the player has met. Each is held in copies, which are spent to raise his level; at the
// highest level they become copies of the next partner. Three of them fight beside the hero.
#pragma once

#include <cstdint>
#include <string_view>

#include "companions/partners/partner_table.h"
#include "items/item_records.h"

namespace Tessera {

namespace PartnerInfoSystem {
const PartnerInfo* GetPartnerInfo(std::string_view partnerKey);  // an unknown key is reported
// Copies that lead from this level to the next; 0 when there is no such step.
int64_t GetPartnerMergeNeedAmount(int level);
// Copies for his next step, be it a level or a merge.
int64_t GetPartnerNextLevelNeedAmount(std::string_view partnerKey);
}  // namespace PartnerInfoSystem

namespace PartnerRecordSystem {
ItemInventoryData* GetPartnerInventoryDataOrNull(std::string_view partnerKey);
int GetPartnerLevel(std::string_view partnerKey);
void OnAddPartner(std::string_view partnerKey, int64_t amount);
// Refuses what isn't there.
void OnRemovePartner(std::string_view partnerKey, int64_t amount);
void OnLevelUpPartner(std::string_view partnerKey);
// Only the record: whoever changes it also calls or sends away the fighter.
void OnPartnerEquip(std::string_view partnerKey);
void OnPartnerUnEquip(std::string_view partnerKey);
}  // namespace PartnerRecordSystem

inline constexpr int kMostPartnersEquipped = 3;

namespace PartnerCheckSystem {
bool IsHavePartner(std::string_view partnerKey);
bool IsEquipPartner(std::string_view partnerKey);
bool IsLevelMax(std::string_view partnerKey);
bool IsLastPartner(std::string_view partnerKey);
bool IsEquipMax();
bool IsPossibleMergeOrLevelUp(const ItemInventoryData& partnerData);
}  // namespace PartnerCheckSystem

namespace PartnerMergeOrLevelUpSystem {
// One step, if there are copies for it: a level, or at the last level merges.
bool OnSetMergeOrLevelUpProcess(const ItemInventoryData& partnerData, int64_t mostMerges = 1);
// Every step that the copies allow. Whoever is met for the first time on the way waits for the next call.
bool OnAllPartner();
}  // namespace PartnerMergeOrLevelUpSystem

}  // namespace Tessera
