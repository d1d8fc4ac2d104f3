#include "events/dice/dice_rules.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/server_manager.h"
#include "core/numbers/get_chance.h"
#include "events/event_windows.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/price.h"
#include "items/summon/draw_save.h"

namespace Tessera {

namespace {

const auto* Running() {
  return FirstRunning(EventSTO::GetInstance().DiceMarbleInfoDic, &DiceMarbleInfo::Start_Date_UTC_Time,
                      &DiceMarbleInfo::End_Date_UTC_Time, GetDateTime::GetServerTime());
}

}  // namespace

bool DiceMarbleCheckSystem::IsPlayEvent() {
  return Running() != nullptr;
}

const DiceMarbleInfo* DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleInfo() {
  return Running() ? &Running()->second : nullptr;
}
std::string DiceMarbleInfoSystem::GetCurrentPlayDiceMarbleEventKey() {
  return Running() ? Running()->first : "";
}
ItemList DiceMarbleInfoSystem::GetRewardItemListByCellIndex(int targetCellNum) {
  for (const auto& [key, cell] : EventSTO::GetInstance().DiceMarbleCellInfoDic)
    if (cell.Cell_Number == targetCellNum && !cell.Reward_Item_Pack_Key.empty())
      return ItemPackSystem::GetItemPackList(cell.Reward_Item_Pack_Key);
  return {};
}

DiceMarblePlayRecordRowData& DiceMarbleRecordSystem::GetPlayData(const std::string& eventKey) {
  auto& rows = GetData::PlayerEventData()->DiceMarblePlayRecordList;
  const auto found = std::ranges::find(rows, eventKey, &DiceMarblePlayRecordRowData::EventKey);
  return found != rows.end() ? *found : rows.emplace_back(DiceMarblePlayRecordRowData{.EventKey = eventKey});
}

Missing MissingForThrow() {
  return Running() ? MissingFor({Running()->second.Need_Item_Key, Running()->second.Need_Item_Amount})
                   : "Lang_Default_Alert_Event_End";
}

std::optional<DiceThrow> ThrowDice() {
  const auto* running = Running();
  if (!running) return std::nullopt;
  const auto& [eventKey, info] = *running;
  if (info.Need_Item_Amount <= 0 || !Pay({info.Need_Item_Key, info.Need_Item_Amount})) return std::nullopt;

  DiceMarblePlayRecordRowData& record = DiceMarbleRecordSystem::GetPlayData(eventKey);
  DiceThrow thrown{.face = GetChance::WeightRandomIndex(info.Dice_Number_Rates) + 1,
                   .start = record.CurrentCellIndex};
  const int way = thrown.start + thrown.face;
  thrown.target = way > kDiceMarbleCells ? way - kDiceMarbleCells : way;
  record.CurrentCellIndex = thrown.target;
  ++record.PlayCount;
  if (way > kDiceMarbleCells) {
    ServerManager::GetInstance().EventLogSys.OnDiceMarbleStartPassLog(++record.StartPassCount);
    thrown.startReward = ItemPackSystem::GetItemPackList(info.Start_Pass_Reward_Pack_Key);
    ItemToInventorySystem::OnAddItemListToInventory(thrown.startReward);
  }
  thrown.cellReward = DiceMarbleInfoSystem::GetRewardItemListByCellIndex(thrown.target);
  ItemToInventorySystem::OnAddItemListToInventory(thrown.cellReward);
  constexpr int kThrowsBetweenServerSaves = 11;
  SaveDraw("DiceMarblePlaySave", 1, kThrowsBetweenServerSaves);
  return thrown;
}

}  // namespace Tessera
