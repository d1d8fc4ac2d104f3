#include "items/item_packs.h"

#include "core/data/custom_log.h"
#include "core/data/resource_load_system.h"
#include "core/numbers/get_chance.h"
#include "engine/log.h"
#include "engine/numbers.h"
#include "items/item_info.h"

namespace Tessera {

namespace {

using Rows = std::vector<ItemPackRowData>;

const Rows& RowsOf(std::string_view packKey) {
  static const Rows none;
  const Rows* rows = ItemSTO::GetInstance().ItemPackDic.Find(packKey);
  return rows ? *rows : none;
}

ItemInventoryData Line(const ItemPackRowData& row) {
  const ItemInfo* info = ItemSTO::GetInstance().Dic.Find(row.Item_Key);
  return {.ItemKey = row.Item_Key,
          .ItemType = info ? info->Item_Type : ItemTypeEnum::None,
          .Amount = row.Item_Amount};
}

const ItemPackRowData& FirstRow(std::string_view packKey, std::string_view fault,
                                void (*report)(std::string_view)) {
  static const ItemPackRowData none{.Item_Amount = 0};
  const Rows& rows = RowsOf(packKey);
  if (!rows.empty()) return rows.front();
  report(std::string(fault) + " Key : " + std::string(packKey));
  return none;
}

}  // namespace

ItemList ItemPackSystem::GetItemPackList(std::string_view packKey) {
  ItemList list;
  for (const ItemPackRowData& row : RowsOf(packKey))
    if (GetChance::IsTrue(row.Drop_Chance)) list.push_back(Line(row));
  return list;
}

ItemList ItemPackSystem::GetItemPackOriginList(std::string_view packKey) {
  ItemList list;
  for (const ItemPackRowData& row : RowsOf(packKey)) {
    list.push_back(Line(row));
    list.back().DropChance = row.Drop_Chance;
  }
  return list;
}

ItemList ItemPackSystem::GetItemPackListPer(std::string_view packKey, int per) {
  ItemList list = GetItemPackList(packKey);
  for (ItemInventoryData& item : list) item.Amount = Times(item.Amount, per);
  return list;
}

std::string ItemPackSystem::GetFirstItemIcon(std::string_view packKey) {
  return GetSprite::ItemIcon(FirstRow(packKey, "GetFirstItemIcon Not Found", LogError).Item_Key);
}

std::string ItemPackSystem::GetFirstItemKey(std::string_view packKey) {
  return FirstRow(packKey, "GetFirstItemKey Fault", CustomLog::ErrorStop).Item_Key;
}

int64_t ItemPackSystem::GetFirstItemAmount(std::string_view packKey) {
  return FirstRow(packKey, "GetFirstItemAmount Fault", LogError).Item_Amount;
}

ItemInventoryData ItemPackSystem::GetFirstPackItem(std::string_view packKey) {
  const Rows& rows = RowsOf(packKey);
  if (rows.empty()) return {};
  return {.ItemKey = rows.front().Item_Key, .Amount = rows.front().Item_Amount};
}

void ItemDropChanceSystem::OnApplyChance(ItemList& stageItemList) {
  std::erase_if(stageItemList,
                [](const ItemInventoryData& item) { return !GetChance::IsTrue(item.DropChance); });
}

ItemList ItemDropChanceSystem::GetApplyChance(const ItemList& itemList) {
  ItemList kept;
  for (const ItemInventoryData& item : itemList)
    if (GetChance::IsTrue(item.DropChance))
      kept.push_back({.ItemKey = item.ItemKey, .Amount = item.Amount, .DropChance = item.DropChance});
  return kept;
}

void ItemDropChanceSystem::OnApplyChanceByValueMultiplePerCount(ItemList& stageItemList) {
  for (ItemInventoryData& item : stageItemList)
    if (int(item.DropChance) != 1) item.Amount = ToInteger(float(item.Amount) * item.DropChance);
}

}  // namespace Tessera
