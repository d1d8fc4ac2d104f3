#include "events/roulette/roulette_rules.h"

#include <algorithm>

#include "core/numbers/get_chance.h"
#include "core/screens/alert.h"
#include "engine/numbers.h"
#include "events/event_windows.h"
#include "items/item_holdings.h"
#include "items/price.h"
#include "items/reward_lists.h"
#include "items/summon/draw_save.h"
#include "social/mail/mail_list.h"

namespace Tessera {

bool RouletteCheckSystem::IsPlayingRouletteEvent() {
  return RouletteDataInfoSystem::GetPlayingInfo() != nullptr;
}

const RouletteInfo* RouletteDataInfoSystem::GetPlayingInfo() {
  const auto* running = EventDataInfoSystem::GetRunningLocal(EventSTO::GetInstance().RouletteInfoDic);
  return running ? &running->second : nullptr;
}

std::string RouletteDataInfoSystem::GetPlayingInfoKey() {
  const auto* running = EventDataInfoSystem::GetRunningLocal(EventSTO::GetInstance().RouletteInfoDic);
  return running ? running->first : "";
}

std::vector<RouletteRowData> RouletteDataInfoSystem::GetRewardList() {
  std::vector<RouletteRowData> slots;
  std::ranges::copy_if(
      EventSTO::GetInstance().RouletteDataList, std::back_inserter(slots),
      [key = GetPlayingInfoKey()](const auto& row) { return key.starts_with(row.Roulette_Info_Key); });
  return slots;
}

bool RouletteDataInfoSystem::IsSoldOut(const RouletteRowData& slot) {
  return !slot.Is_Inventory_Overlap && ItemGetInventorySystem::IsHaveItem(slot.Reward_Item_Key);
}

int RouletteItemSelectSystem::GetPlayingEventItemDataRandomSelect() {
  std::vector<double> weights;
  for (const RouletteRowData& slot : RouletteDataInfoSystem::GetRewardList())
    weights.push_back(RouletteDataInfoSystem::IsSoldOut(slot) ? 0 : slot.Select_Rate);
  return GetChance::WeightRandomIndex(weights);
}

RouletteWin PlayRoulette(int plays) {
  const RouletteInfo* info = RouletteDataInfoSystem::GetPlayingInfo();
  if (!info) {
    Alert::FlowNotice::Key("Lang_Roulette_UI_Alert_Not_Event");
    return {};
  }
  const Price price{info->Need_Item_Key, Times(info->Need_Item_Amount, plays)};
  if (!CanPayAndNotice(price)) return {};
  const std::vector<RouletteRowData> rows = RouletteDataInfoSystem::GetRewardList();
  RouletteWin win;
  for (int i = 0; i < plays; ++i) {
    const int slot = RouletteItemSelectSystem::GetPlayingEventItemDataRandomSelect();
    const RouletteRowData& row = rows[size_t(slot)];
    win.places.push_back(slot);
    win.rewards.push_back({.ItemKey = row.Reward_Item_Key, .Amount = row.Reward_Item_Amount});
  }
  win.rewards = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(win.rewards);
  Pay(price);
  GiveSentItems(win.rewards);
  constexpr int kPlaysBetweenServerSaves = 5001;
  SaveDraw("RoulettePlaySave", plays == 1 ? 1 : 0, kPlaysBetweenServerSaves);
  return win;
}

}  // namespace Tessera
