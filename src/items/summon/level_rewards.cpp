#include "items/summon/level_rewards.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
#include "account/save_load_manager.h"
#include "core/data/find_or_report.h"
#include "core/screens/alert.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/popups/item_alerts.h"
#include "items/summon/draw_counts.h"

namespace Tessera {

namespace {

const ItemGachaLevelRewardInfo* FindReward(std::string_view key) {
  return FindOrReport(ItemGachaSTO::GetInstance().LevelRewardInfoDic, key,
                      "GetGachaLevelRewardInfo Fault Key : ");
}

}  // namespace

bool ItemGachaLevelRewardSystem::IsLevelPass(std::string_view gachaLevelRewardKey) {
  const ItemGachaLevelRewardInfo* reward = FindReward(gachaLevelRewardKey);
  return reward && ItemGachaSystem::GetGachaLevel(reward->Gacha_Info_Key) >= reward->Level;
}

bool ItemGachaLevelRewardSystem::IsAlreadyClaimed(std::string_view gachaLevelRewardKey) {
  const auto& claimed = *GetData::PlayerTitleData()->GachaLevelRewardClaimRecordList;
  return std::ranges::find(claimed, gachaLevelRewardKey) != claimed.end();
}

void ItemGachaLevelRewardSystem::OnClaim(std::string_view gachaLevelRewardKey) {
  if (!IsLevelPass(gachaLevelRewardKey))
    return Alert::FlowNotice::Key("Lang_Item_Gacha_Not_Yet_Level_Reward");
  if (IsAlreadyClaimed(gachaLevelRewardKey)) return;
  const ItemList items =
      ItemPackSystem::GetItemPackList(FindReward(gachaLevelRewardKey)->Reward_Item_Pack_Key);
  if (items.empty()) return;  // the pack is unknown; the reward can still be claimed later
  GetData::PlayerTitleData()->GachaLevelRewardClaimRecordList->emplace_back(gachaLevelRewardKey);
  ItemToInventorySystem::OnAddItemListToInventory(items);
  SaveLoadManager::GetInstance().ClientSaveSys.OnPlayDataSaveNow();
  Alert::ItemGet::ToastList(items);
}

}  // namespace Tessera
