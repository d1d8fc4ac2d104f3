#include "stats/formulas/stage_rewards.h"

#include <algorithm>
#include <cmath>
#include <numeric>

#include "account/documents/player_documents.h"
#include "battle/stage/stage_manager.h"
#include "battle/units/player_entity.h"
#include "core/managers/get_data.h"
#include "core/numbers/get_date_time.h"
#include "engine/numbers.h"
#include "items/item_box_manager.h"
#include "items/item_manager.h"
#include "mainscreen/world_manager.h"
#include "stats/calculation_manager.h"
#include "stats/stat_manager.h"

namespace Tessera::Calculation {

namespace {

constexpr float kIdleStageSeconds = 40;
constexpr int kPhases = 3;

// The numbers that the player fights with now.
BattleData PlayerNow() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  return player ? player->BattleDataUse : BattleData();
}

void ScaleGoldAndExp(ItemList& list, const BattleData& gains) {
  for (ItemInventoryData& item : list) {
    if (item.ItemKey == "Item_Gold") item.Amount = ToWhole(gains.GetGoldPer * double(item.Amount));
    if (item.ItemKey == "Item_Exp") item.Amount = ToWhole(gains.GetExpPer * double(item.Amount));
  }
}

void Append(ItemList& list, ItemList more) {
  list.insert(list.end(), std::make_move_iterator(more.begin()), std::make_move_iterator(more.end()));
}

// What a monster and its stage may give, with the player's gain of gold and experience, before any chance.
ItemList PossibleRewards(const StageInfo& stage, std::string_view monsterPackKey, int stageLevel,
                         void (StageRewardConvertSystem::*addGain)(ItemList&) const) {
  const ItemManager& items = ItemManager::GetInstance();
  const StageRewardConvertSystem& convert = CalculationManager::GetInstance().StageRewardConvertSys;
  ItemList rewards = items.PackSys.GetItemPackOriginList(monsterPackKey);
  ItemList shared = items.PackSys.GetItemPackOriginList(stage.Stage_Reward_Pack_Key);
  convert.OnConvertGoldAndExp(shared, stageLevel);
  (convert.*addGain)(shared);
  Append(rewards, std::move(shared));
  return rewards;
}

}  // namespace

int64_t StageRewardConvertSystem::GetStagePerToGold(int stageLevel) const {
  return ToWhole(std::pow(stageLevel, 1.9) * 120);
}

int64_t StageRewardConvertSystem::GetStagePerToExp(int stageLevel) const {
  return ToWhole(std::pow(stageLevel, 1.3) * 10);
}

void StageRewardConvertSystem::OnConvertGoldAndExp(ItemList& list, int stageLevel) const {
  for (ItemInventoryData& item : list) {
    if (item.ItemKey == "Item_Gold") item.Amount = GetStagePerToGold(stageLevel);
    if (item.ItemKey == "Item_Exp") item.Amount = GetStagePerToExp(stageLevel);
  }
}

void StageRewardConvertSystem::OnCalculateGoldAndExpByGetPer(ItemList& list) const {
  ScaleGoldAndExp(list, PlayerNow());
}

void StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer(ItemList& list) const {
  ScaleGoldAndExp(list, StatManager::GetInstance().PlayerBattleDataSetSys.GetNormalBattleData());
}

void StageRewardConvertSystem::OnCalculateStonesByGetChance(ItemList& list) const {
  const BattleData player = PlayerNow();
  // A player may have grown beyond certainty.
  const auto raise = [](float& chance, float by) { chance = std::min(chance + by, 1.f); };
  for (ItemInventoryData& item : list) {
    if (item.ItemKey == "Item_Enchant_Stone") raise(item.DropChance, player.GetEnchantStoneChance);
    if (item.ItemKey == "Item_Skill_Stone") raise(item.DropChance, player.GetSkillStoneChance);
  }
}

ItemList CalculationStageRewardItemSystem::GetStageOneMonsterRewardList(const StageInfo& stage,
                                                                        std::string_view monsterPackKey,
                                                                        int stageLevel) const {
  const ItemManager& items = ItemManager::GetInstance();
  const StageRewardConvertSystem& convert = CalculationManager::GetInstance().StageRewardConvertSys;
  ItemList rewards = PossibleRewards(stage, monsterPackKey, stageLevel,
                                     &StageRewardConvertSystem::OnCalculateGoldAndExpByGetPer);
  convert.OnCalculateStonesByGetChance(rewards);
  items.DropChanceSys.OnApplyChance(rewards);
  if (auto box = ItemBoxManager::GetInstance().TreasureBoxDropSys.GetTreasureBoxItemData())
    rewards.push_back(*std::move(box));
  return rewards;
}

ItemList CalculationStageRewardItemSystem::GetStageMonsterPerIdleRewardList(const StageInfo& stage,
                                                                            std::string_view monsterPackKey,
                                                                            int stageLevel, int count) const {
  const ItemManager& items = ItemManager::GetInstance();
  const StageRewardConvertSystem& convert = CalculationManager::GetInstance().StageRewardConvertSys;
  ItemList rewards = PossibleRewards(stage, monsterPackKey, stageLevel,
                                     &StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer);
  items.MultipleSys.OnMultipleMergeList(rewards, count);
  convert.OnCalculateStonesByGetChance(rewards);
  items.DropChanceSys.OnApplyChanceByValueMultiplePerCount(rewards);
  for (int kill = 0; kill < count; ++kill)
    if (auto box = ItemBoxManager::GetInstance().TreasureBoxDropSys.GetTreasureBoxItemData())
      rewards.push_back(*std::move(box));
  return rewards;
}

ItemList IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(int minutes) const {
  StageManager& stages = StageManager::GetInstance();
  const ItemManager& items = ItemManager::GetInstance();
  const int level = stages.DataInfoSys.GetPlayStageLevel();
  const StageInfo* stage = stages.DataInfoSys.GetStageInfo(level);
  if (!stage) return {};

  const CalculationStageRewardItemSystem& kills = CalculationManager::GetInstance().StageRewardItemSys;
  const auto rounds = int(float(minutes) * 60 / kIdleStageSeconds);
  ItemList rewards;
  for (size_t i = 0; i < stage->Monster_Reward_Pack_Keys.size(); ++i)
    Append(rewards,
           kills.GetStageMonsterPerIdleRewardList(*stage, stage->Monster_Reward_Pack_Keys[i], level,
                                                  stage->Spawn_Monster_Counts[i] * rounds * kPhases));
  Append(rewards,
         kills.GetStageMonsterPerIdleRewardList(*stage, stage->Stage_Reward_Pack_Key, level, rounds * 5));

  ItemList eventItems = stages.EventItemDropSys.GetEventItemByIdleStartDateTime(
      GetDateTime::GetServerTime().AddSeconds(-60. * minutes));
  const auto& counts = stage->Spawn_Monster_Counts;
  items.MultipleSys.OnMultipleMergeList(eventItems,
                                        std::accumulate(counts.begin(), counts.end(), 0) * rounds * kPhases);
  items.DropChanceSys.OnApplyChanceByValueMultiplePerCount(eventItems);
  Append(rewards, std::move(eventItems));

  rewards = items.InventoryDataListMergeSys.GetMergeToUniqueList(rewards);
  items.GoldLimitSys.OnCheckAndSetGoldLimit(rewards);
  ItemManager::GetInstance().HistorySys.OnExceptRewardItemCheck(rewards);
  return rewards;
}

ItemList CalculationSpinKingStageGoldRewardSystem::GetClearStageGoldRewardPerAndMonsterCountAmount(
    float factor) const {
  const StageRewardConvertSystem& convert = CalculationManager::GetInstance().StageRewardConvertSys;
  const auto unit = float(convert.GetStagePerToGold(GetData::PlayerMainStageData()->StageLevel));
  ItemList rewards =
      ItemManager::GetInstance().TypeConverterSys.GetKeyValueToList("Item_Gold", ToWhole(unit * factor));
  convert.OnCalculateIdleGoldAndIdleExpByGetPer(rewards);
  return rewards;
}

}  // namespace Tessera::Calculation
