#include "companions/partners/partners.h"

#include <algorithm>
#include <limits>
#include <string>
#include <vector>

#include "account/documents/get_data.h"
#include "account/documents/inventory_records.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/text/language_system.h"
#include "engine/numbers.h"

namespace Tessera {

namespace {

OrderedMap<std::string, ItemInventoryData>& Partners() {
  return *GetData::PlayerInventoryData()->PartnerInventoryDic;
}

void Report(std::string_view fault, std::string_view partnerKey) {
  CustomLog::ErrorStop(std::string(fault) + std::string(partnerKey));
}

void SetEquip(std::string_view partnerKey, bool isEquip, std::string_view fault) {
  if (ItemInventoryData* partner = Partners().Find(partnerKey))
    partner->IsEquip = isEquip;
  else
    Report(fault, partnerKey);
}

}  // namespace

// --- Table rows

const PartnerInfo* PartnerInfoSystem::GetPartnerInfo(std::string_view partnerKey) {
  return FindOrReport(PartnerSTO::GetInstance().PartnerInfoDic, partnerKey, "GetPartnerInfo Fault Key : ");
}

int64_t PartnerInfoSystem::GetPartnerMergeNeedAmount(int level) {
  const PartnerLevelInfo* next = PartnerSTO::GetInstance().PartnerLevelInfoDic.Find(level + 1);
  return next ? next->Merge_Need_Amount : 0;
}

int64_t PartnerInfoSystem::GetPartnerNextLevelNeedAmount(std::string_view partnerKey) {
  const ItemInventoryData* partner = Partners().Find(partnerKey);
  const PartnerInfo* info = partner ? GetPartnerInfo(partnerKey) : nullptr;
  if (!info) return 0;
  return partner->Level >= info->Upgrade_Max_Level ? info->Max_Level_Merge_Need_Amount
                                                   : GetPartnerMergeNeedAmount(partner->Level);
}

// --- The player's partners

ItemInventoryData* PartnerRecordSystem::GetPartnerInventoryDataOrNull(std::string_view partnerKey) {
  return Partners().Find(partnerKey);
}

int PartnerRecordSystem::GetPartnerLevel(std::string_view partnerKey) {
  const ItemInventoryData* partner = Partners().Find(partnerKey);
  return partner ? partner->Level : 0;
}

void PartnerRecordSystem::OnAddPartner(std::string_view partnerKey, int64_t amount) {
  if (ItemInventoryData* partner = Partners().Find(partnerKey)) {
    partner->Amount = Plus(partner->Amount, amount);
    return;
  }
  Partners()[partnerKey] = {
      .ItemKey = std::string(partnerKey), .ItemType = ItemTypeEnum::Partner, .IsGet = true, .Amount = amount};
}

void PartnerRecordSystem::OnRemovePartner(std::string_view partnerKey, int64_t amount) {
  if (amount <= 0) return Report("OnRemovePartner Item Amount Zero Or Minus : ", partnerKey);
  ItemInventoryData* partner = Partners().Find(partnerKey);
  if (!partner) return Report("OnRemovePartner Fault Key : ", partnerKey);
  if (partner->Amount < amount) return Report("OnRemovePartner To Minus Error : ", partnerKey);
  partner->Amount -= amount;
}

void PartnerRecordSystem::OnLevelUpPartner(std::string_view partnerKey) {
  ItemInventoryData* partner = IsBlank(partnerKey) ? nullptr : Partners().Find(partnerKey);
  if (partner && !PartnerCheckSystem::IsLevelMax(partnerKey)) ++partner->Level;
}

void PartnerRecordSystem::OnPartnerEquip(std::string_view partnerKey) {
  SetEquip(partnerKey, true, "OnPartnerEquip Fault Key : ");
}

void PartnerRecordSystem::OnPartnerUnEquip(std::string_view partnerKey) {
  SetEquip(partnerKey, false, "OnPartnerUnEquip Fault Key : ");
}

// --- Checks

bool PartnerCheckSystem::IsHavePartner(std::string_view partnerKey) {
  return Partners().Has(partnerKey);
}

bool PartnerCheckSystem::IsEquipPartner(std::string_view partnerKey) {
  const ItemInventoryData* partner = Partners().Find(partnerKey);
  return partner && partner->IsEquip;
}

bool PartnerCheckSystem::IsLevelMax(std::string_view partnerKey) {
  const ItemInventoryData* partner = Partners().Find(partnerKey);
  const PartnerInfo* info = partner ? PartnerInfoSystem::GetPartnerInfo(partnerKey) : nullptr;
  return info && partner->Level >= info->Upgrade_Max_Level;
}

bool PartnerCheckSystem::IsLastPartner(std::string_view partnerKey) {
  const auto& rows = PartnerSTO::GetInstance().PartnerInfoDic;
  return !rows.empty() && std::prev(rows.end())->first == partnerKey;
}

bool PartnerCheckSystem::IsEquipMax() {
  return std::ranges::count_if(Partners(), [](const auto& partner) { return partner.second.IsEquip; }) >=
         kMaxPartnersEquipped;
}

// If the table has no price for the partner's next step, the step isn't possible.
bool PartnerCheckSystem::IsPossibleMergeOrLevelUp(const ItemInventoryData& partnerData) {
  if (IsLevelMax(partnerData.ItemKey) && IsLastPartner(partnerData.ItemKey)) return false;
  const int64_t need = PartnerInfoSystem::GetPartnerNextLevelNeedAmount(partnerData.ItemKey);
  return need > 0 && partnerData.Amount >= need;
}

// --- Growing

bool PartnerMergeOrLevelUpSystem::OnSetMergeOrLevelUpProcess(const ItemInventoryData& partnerData,
                                                             int64_t maxMerges) {
  if (!PartnerCheckSystem::IsPossibleMergeOrLevelUp(partnerData)) return false;
  const std::string key = partnerData.ItemKey;
  const int64_t need = PartnerInfoSystem::GetPartnerNextLevelNeedAmount(key);
  if (PartnerCheckSystem::IsLevelMax(key)) {
    const int64_t merges = std::min(maxMerges, partnerData.Amount / need);
    PartnerRecordSystem::OnRemovePartner(key, need * merges);
    PartnerRecordSystem::OnAddPartner(PartnerInfoSystem::GetPartnerInfo(key)->Max_Level_Merge_Item, merges);
  } else {
    PartnerRecordSystem::OnRemovePartner(key, need);
    PartnerRecordSystem::OnLevelUpPartner(key);
  }
  return true;
}

bool PartnerMergeOrLevelUpSystem::OnRaiseAllPartners() {
  constexpr int64_t kAll = std::numeric_limits<int64_t>::max();
  std::vector<std::string> held;
  for (const auto& [key, partner] : Partners()) held.push_back(key);
  bool isAnyGrown = false;
  for (bool isGrown = true; isGrown;) {
    isGrown = false;
    for (const std::string& key : held) isGrown |= OnSetMergeOrLevelUpProcess(*Partners().Find(key), kAll);
    isAnyGrown |= isGrown;
  }
  return isAnyGrown;
}

}  // namespace Tessera
