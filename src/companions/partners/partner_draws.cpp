#include "companions/partners/partner_draws.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "core/data/find_or_report.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "engine/numbers.h"
#include "items/item_adding.h"
#include "items/price.h"
#include "items/summon/draw_save.h"

namespace Tessera {

namespace {

constexpr int kMaxAtOnce = 30;            // partners that the reveal can show one by one
constexpr int kBetweenServerSaves = 100;  // summoned partners

auto& Records() {
  return *GetData::PlayerTitleData()->PetSummonCountList;
}

void Give(const std::vector<std::string>& partners) {
  ItemToInventorySystem::OnAddItemListToInventory(partners);
  SaveDraw("PetSummon100Save", int(partners.size()), kBetweenServerSaves);
}

}  // namespace

const PetSummonInfo* PetSummonInfoSystem::GetPetSummonInfo(std::string_view summonKey) {
  return FindOrReport(PetSummonSTO::GetInstance().PetSummonInfoDic, summonKey,
                      "GetPetSummonInfo Fault Key : ");
}

bool PetSummonCheckSystem::IsHaveMaxOver(std::string_view summonKey, int count) {
  return !EnumFromName<PetSummonKeyEnum>(summonKey) || count <= 0 || count > kMaxAtOnce;
}

// --- By chance

std::vector<std::string> PetSummonPickSystem::GetPickDic(std::string_view summonKey, int count) {
  const auto* rates = PetSummonSTO::GetInstance().PetSummonRateListDic.Find(summonKey);
  if (!rates) {
    CustomLog::ErrorStop("GetRateList Fault Key : " + std::string(summonKey));
    return {};
  }
  std::vector<std::string> drawn;
  for (int i = 0; i < count; ++i)
    drawn.push_back(rates->GetItemKeyList[size_t(GetChance::WeightRandomIndex(rates->RateList))]);
  return drawn;
}

// --- For advertisements

const PetSummonCountRowData* PetSummonRecordSystem::GetSummonCountDataOrNull(std::string_view summonKey) {
  const auto row = std::ranges::find(Records(), summonKey, &PetSummonCountRowData::SummonKey);
  return row == Records().end() ? nullptr : &*row;
}

int PetSummonRecordSystem::GetAdDailySummonCount(std::string_view summonKey) {
  const PetSummonCountRowData* row = GetSummonCountDataOrNull(summonKey);
  return row ? row->AdSummonCount : 0;
}

void PetSummonRecordSystem::OnSetAdGachaPlaySummonCount(std::string_view summonKey) {
  const PetSummonInfo* info = PetSummonInfoSystem::GetPetSummonInfo(summonKey);
  if (!info) return;
  if (!GetSummonCountDataOrNull(summonKey)) Records().push_back({.SummonKey = std::string(summonKey)});
  PetSummonCountRowData& row = *std::ranges::find(Records(), summonKey, &PetSummonCountRowData::SummonKey);
  ++row.AdSummonCount;
  row.AdSummonEndDateTime = GetDateTime::GetServerTime().AddSeconds(info->Ad_Delay_Seconds);
}

bool PetSummonCheckSystem::IsAdGachaDailyLimitOverTrue(std::string_view summonKey) {
  const PetSummonInfo* info = PetSummonInfoSystem::GetPetSummonInfo(summonKey);
  return !info || PetSummonRecordSystem::GetAdDailySummonCount(summonKey) >= info->Max_Ad_Count;
}

bool PetSummonCheckSystem::IsAdGachaDelayRemain(std::string_view summonKey) {
  const PetSummonCountRowData* row = PetSummonRecordSystem::GetSummonCountDataOrNull(summonKey);
  if (!row) return false;
  const double left = SecondsBetween(GetDateTime::GetServerTime(), row->AdSummonEndDateTime);
  // Ignore a wait that is longer than the delay: the clock was ahead when it was recorded.
  return left > 0 && left <= PetSummonInfoSystem::GetPetSummonInfo(summonKey)->Ad_Delay_Seconds;
}

void ResetDailySummons() {
  for (PetSummonCountRowData& summons : Records()) {
    summons.AdSummonCount = 0;
    summons.AdSummonEndDateTime = {};
  }
}

// --- Summoning

std::vector<std::string> PetSummonDrawSystem::OnPaidDraw(std::string_view summonKey, int count) {
  if (PetSummonCheckSystem::IsHaveMaxOver(summonKey, count)) {
    Alert::FlowNotice::Key("Lang_Pet_Summon_UI_Gacha_Over");
    return {};
  }
  const PetSummonInfo* info = PetSummonInfoSystem::GetPetSummonInfo(summonKey);
  if (!info) return {};
  const std::vector<std::string> partners = PetSummonPickSystem::GetPickDic(summonKey, count);
  if (partners.empty() || !Pay({info->Gacha_Need_Item_Key, Times(info->Gacha_Need_Item_Amount, count)}))
    return {};
  Give(partners);
  return partners;
}

std::vector<std::string> PetSummonDrawSystem::OnAdDraw(std::string_view summonKey) {
  const PetSummonInfo* info = PetSummonInfoSystem::GetPetSummonInfo(summonKey);
  if (!info) return {};
  const std::vector<std::string> partners = PetSummonPickSystem::GetPickDic(summonKey, info->Type_Ad_Count);
  PetSummonRecordSystem::OnSetAdGachaPlaySummonCount(summonKey);
  Give(partners);
  return partners;
}

}  // namespace Tessera
