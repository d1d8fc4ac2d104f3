#include "items/summon/draw_counts.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "core/data/custom_log.h"
#include "engine/clock.h"
#include "items/summon/draw_records.h"

namespace Tessera {

namespace {

struct Size {
  int ItemGachaInfo::*count;
  int64_t ItemGachaInfo::*price;
};
constexpr Size kSizes[] = {
    {&ItemGachaInfo::Gacha_Type_1_Get_Item_Amount, &ItemGachaInfo::Gacha_Type_1_Need_Item_Amount},
    {&ItemGachaInfo::Gacha_Type_2_Get_Item_Amount, &ItemGachaInfo::Gacha_Type_2_Need_Item_Amount},
    {&ItemGachaInfo::Gacha_Type_3_Get_Item_Amount, &ItemGachaInfo::Gacha_Type_3_Need_Item_Amount}};

// Returns the player's counts for a pool, or nullptr if the key isn't that of a pool.
GachaCountData* CountOf(std::string_view gachaKey) {
  const GachaEnum type = ItemGachaSystem::GetGachaType(gachaKey);
  auto& counts = *GetData::PlayerTitleData()->GachaCountUseList;
  const auto count = std::ranges::find(counts, type, &GachaCountData::GachaType);
  return type == GachaEnum::None || count == counts.end() ? nullptr : &*count;
}

}  // namespace

GachaEnum ItemGachaSystem::GetGachaType(std::string_view gachaKey) {
  constexpr std::string_view kPool = "Item_Gacha_";
  if (gachaKey.starts_with(kPool))
    if (const auto type = EnumFromName<GachaEnum>(gachaKey.substr(kPool.size()))) return *type;
  CustomLog::DevelopWarning("GetGachaType > Key Error > " + std::string(gachaKey));
  return GachaEnum::None;
}

bool ItemGachaSystem::IsArtifact(std::string_view gachaKey) {
  return GetGachaType(gachaKey) == GachaEnum::Artifact;
}

const ItemGachaInfo& ItemGachaSystem::GetGachaInfo(std::string_view gachaKey) {
  if (const ItemGachaInfo* info = ItemGachaSTO::GetInstance().InfoDic.Find(gachaKey)) return *info;
  CustomLog::ErrorStop("GetGachaInfo Fault Key : " + std::string(gachaKey));
  static const ItemGachaInfo none;
  return none;
}

int ItemGachaSystem::GetGachaCount(std::string_view gachaKey) {
  const GachaCountData* drawn = CountOf(gachaKey);
  return drawn ? drawn->GachaCount : 0;
}

void ItemGachaSystem::OnSetGachaCount(std::string_view gachaKey, int count) {
  if (GachaCountData* drawn = CountOf(gachaKey))
    drawn->GachaCount = int(std::min<int64_t>(int64_t(drawn->GachaCount) + count, INT32_MAX));
}

int ItemGachaSystem::GetGachaLevel(std::string_view gachaKey) {
  const ItemGachaRateData* band = GetCurrentGachaRateData(gachaKey);
  return band ? band->Level : 0;
}

const ItemGachaRateData* ItemGachaSystem::GetCurrentGachaRateData(std::string_view gachaKey) {
  const int count = GetGachaCount(gachaKey);
  const auto& bands = ItemGachaSTO::GetInstance().RateDatas;
  const auto band = std::ranges::find_if(bands, [&](const ItemGachaRateData& each) {
    return each.Gacha_Info_Key == gachaKey && each.Count_Range_Start <= count &&
           count <= each.Count_Range_End;
  });
  return band == bands.end() ? nullptr : &*band;
}

int ItemGachaSystem::GetSTOTypeCount(std::string_view gachaKey, GachaCountEnum size) {
  return GetGachaInfo(gachaKey).*kSizes[int(size)].count;
}

int64_t ItemGachaSystem::GetGachaNeedAmount(std::string_view gachaKey, GachaCountEnum size) {
  return GetGachaInfo(gachaKey).*kSizes[int(size)].price;
}

// --- Draws for advertisements

double ItemGachaAdCountSystem::GetAdGachaDelayTime(std::string_view gachaKey) {
  const GachaCountData* drawn = CountOf(gachaKey);
  if (!drawn || !drawn->LastAdDateTime.IsSet()) return 0;
  return ItemGachaSystem::GetGachaInfo(gachaKey).Ad_Show_Cool_Time -
         SecondsBetween(drawn->LastAdDateTime, GameClock().DeviceTime());
}

bool ItemGachaAdCountSystem::IsAdGachaDailyLimitOverTrue(std::string_view gachaKey) {
  const GachaCountData* drawn = CountOf(gachaKey);
  return !drawn || drawn->GachaDailyAdCount >= ItemGachaSystem::GetGachaInfo(gachaKey).Ad_Daily_Show_Limit;
}

std::string ItemGachaAdCountSystem::GetDailyLimitCountText(std::string_view gachaKey) {
  const GachaCountData* drawn = CountOf(gachaKey);
  return std::to_string(drawn ? drawn->GachaDailyAdCount : 0) + "/" +
         std::to_string(ItemGachaSystem::GetGachaInfo(gachaKey).Ad_Daily_Show_Limit);
}

void ItemGachaAdCountSystem::OnAddWaitTime(std::string_view gachaKey) {
  GachaCountData* drawn = CountOf(gachaKey);
  if (!drawn) return;
  ++drawn->GachaDailyAdCount;
  drawn->LastAdDateTime = GameClock().DeviceTime();
}

void ResetDailyDraws() {
  for (GachaCountData& draws : *GetData::PlayerTitleData()->GachaCountUseList) {
    draws.GachaDailyAdCount = 0;
    draws.LastAdDateTime = {};
  }
}

}  // namespace Tessera
