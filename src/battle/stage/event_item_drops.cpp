#include "battle/stage/event_item_drops.h"

#include "battle/stage/stage_records.h"
#include "battle/stage/stage_table.h"
#include "core/numbers/get_date_time.h"
#include "engine/run_data.h"
#include "items/item_packs.h"

namespace Tessera {

namespace {

// An unreadable date counts as past: an event without a readable start has begun, one without a readable end
// is over.
DateTime Read(const std::string& text) {
  return DateTime::Parse(text).value_or(DateTime());
}

template <class HasBegun>
std::vector<ItemInventoryData> RunningEventItems(HasBegun hasBegun) {
  std::vector<ItemInventoryData> items;
  for (const auto& [key, row] : StageSTO::GetInstance().StageEventItemInfoDic) {
    if (!hasBegun(Read(row.Start_Utc_Date_Time)) ||
        Read(row.End_Utc_Date_Time) < GetDateTime::GetServerTime())
      continue;
    ItemInventoryData& item = items.emplace_back();
    item.ItemKey = row.Item_Key;
    item.Amount = row.Item_Amount;
    item.DropChance = row.Drop_Chance;
  }
  return items;
}

}  // namespace

void StageEventItemDropSystem::OnSetStageDropEventItemList() {
  RunData<StageContainer>().DropEventItemList =
      RunningEventItems([](DateTime start) { return start <= GetDateTime::GetServerTime(); });
}

void StageEventItemDropSystem::OnAddMainStageDropEventItem(
    std::vector<ItemInventoryData>& entityDropItemList) {
  const std::vector<ItemInventoryData>& items = RunData<StageContainer>().DropEventItemList;
  if (items.empty()) return;
  for (ItemInventoryData& item : ItemDropChanceSystem::GetApplyChance(items))
    entityDropItemList.push_back(std::move(item));
}

std::vector<ItemInventoryData> StageEventItemDropSystem::GetEventItemByIdleStartDateTime(
    DateTime targetDateTime) {
  return RunningEventItems([=](DateTime start) { return start < targetDateTime; });
}

}  // namespace Tessera
