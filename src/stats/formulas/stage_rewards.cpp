#include "stats/formulas/stage_rewards.h"

#include <algorithm>
#include <cmath>
#include <numeric>

#include "account/documents/get_data.h"
#include "battle/stage/event_item_drops.h"
#include "battle/stage/main_stage_play.h"
#include "battle/stage/progress_records.h"
#include "battle/stage/stage_course.h"
#include "battle/stage/stage_levels.h"
#include "battle/units/player_entity.h"
#include "battle/world_manager.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "engine/numbers.h"
#include "items/item_boxes.h"
#include "items/item_packs.h"
#include "items/reward_lists.h"
#include "stats/player_battle_data.h"

namespace Tessera::Calculation {

namespace {

// Returns the hero's current battle data, with temporary buffs, or default values if there is no hero.
BattleData PlayerNow() {
  const PlayerEntity* player = WorldManager::GetInstance().PlayerEnt;
  return player ? player->BattleDataUse : BattleData();
}

void ScaleGoldAndExp(ItemList& list, const BattleData& gains) {
  for (ItemInventoryData& item : list) {
    if (item.ItemKey == "Item_Gold") item.Amount = ToInteger(gains.GetGoldPer * double(item.Amount));
    if (item.ItemKey == "Item_Exp") item.Amount = ToInteger(gains.GetExpPer * double(item.Amount));
  }
}

void Append(ItemList& list, ItemList more) {
  list.insert(list.end(), std::make_move_iterator(more.begin()), std::make_move_iterator(more.end()));
}

// Returns the rewards in the packs of a monster and its stage. `addGain` applies the player's bonuses to the
// stage's gold and experience. Chances aren't applied yet.
ItemList PossibleRewards(const StageInfo& stage, std::string_view monsterPackKey, int stageLevel,
                         void (*addGain)(ItemList&)) {
  ItemList rewards = ItemPackSystem::GetItemPackOriginList(monsterPackKey);
  ItemList shared = ItemPackSystem::GetItemPackOriginList(stage.Stage_Reward_Pack_Key);
  Calculation::StageRewardConvertSystem::OnConvertGoldAndExp(shared, stageLevel);
  addGain(shared);
  Append(rewards, std::move(shared));
  return rewards;
}

}  // namespace

int64_t StageRewardConvertSystem::GetStagePerToGold(int stageLevel) {
  return ToInteger(std::pow(stageLevel, 1.9) * 120);
}

int64_t StageRewardConvertSystem::GetStagePerToExp(int stageLevel) {
  return ToInteger(std::pow(stageLevel, 1.3) * 10);
}

void StageRewardConvertSystem::OnConvertGoldAndExp(ItemList& list, int stageLevel) {
  for (ItemInventoryData& item : list) {
    if (item.ItemKey == "Item_Gold") item.Amount = GetStagePerToGold(stageLevel);
    if (item.ItemKey == "Item_Exp") item.Amount = GetStagePerToExp(stageLevel);
  }
}

void StageRewardConvertSystem::OnCalculateGoldAndExpByGetPer(ItemList& list) {
  ScaleGoldAndExp(list, PlayerNow());
}

void StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer(ItemList& list) {
  ScaleGoldAndExp(list, StatPlayerBattleDataSetSystem::GetNormalBattleData());
}

void StageRewardConvertSystem::OnCalculateStonesByGetChance(ItemList& list) {
  const BattleData player = PlayerNow();
  // The player's bonus can push the chance past 100%.
  const auto raise = [](float& chance, float by) { chance = std::min(chance + by, 1.f); };
  for (ItemInventoryData& item : list) {
    if (item.ItemKey == "Item_Enchant_Stone") raise(item.DropChance, player.GetEnchantStoneChance);
    if (item.ItemKey == "Item_Skill_Stone") raise(item.DropChance, player.GetSkillStoneChance);
  }
}

ItemList CalculationStageRewardItemSystem::GetStageOneMonsterRewardList(const StageInfo& stage,
                                                                        std::string_view monsterPackKey,
                                                                        int stageLevel) {
  ItemList rewards = PossibleRewards(stage, monsterPackKey, stageLevel,
                                     &StageRewardConvertSystem::OnCalculateGoldAndExpByGetPer);
  Calculation::StageRewardConvertSystem::OnCalculateStonesByGetChance(rewards);
  ItemDropChanceSystem::OnApplyChance(rewards);
  Append(rewards, ItemBoxTreasureBoxDropSystem::GetTreasureBoxItemList(1));
  return rewards;
}

ItemList CalculationStageRewardItemSystem::GetStageMonsterPerIdleRewardList(const StageInfo& stage,
                                                                            std::string_view monsterPackKey,
                                                                            int stageLevel, int count) {
  ItemList rewards = PossibleRewards(stage, monsterPackKey, stageLevel,
                                     &StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer);
  ItemMultipleSystem::OnMultipleMergeList(rewards, count);
  Calculation::StageRewardConvertSystem::OnCalculateStonesByGetChance(rewards);
  ItemDropChanceSystem::OnApplyChanceByValueMultiplePerCount(rewards);
  Append(rewards, ItemBoxTreasureBoxDropSystem::GetTreasureBoxItemList(count));
  return rewards;
}

ItemList IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(int minutes) {
  const int level = StageDataInfoSystem::GetPlayStageLevel();
  const StageInfo* stage = StageDataInfoSystem::GetStageInfo(level);
  if (!stage) return {};

  const auto rounds = int(float(minutes) * 60 / float(SettingSTO::StagePlayTimeSeconds));
  ItemList rewards;
  for (size_t i = 0; i < stage->Monster_Reward_Pack_Keys.size(); ++i)
    Append(rewards, Calculation::CalculationStageRewardItemSystem::GetStageMonsterPerIdleRewardList(
                        *stage, stage->Monster_Reward_Pack_Keys[i], level,
                        stage->Spawn_Monster_Counts[i] * rounds * kMainStageCourse.phases));
  Append(rewards, Calculation::CalculationStageRewardItemSystem::GetStageMonsterPerIdleRewardList(
                      *stage, stage->Stage_Reward_Pack_Key, level, rounds * 5));

  ItemList eventItems = StageEventItemDropSystem::GetEventItemByIdleStartDateTime(
      GetDateTime::GetServerTime().AddSeconds(-60. * minutes));
  const auto& counts = stage->Spawn_Monster_Counts;
  ItemMultipleSystem::OnMultipleMergeList(
      eventItems, std::accumulate(counts.begin(), counts.end(), 0) * rounds * kMainStageCourse.phases);
  ItemDropChanceSystem::OnApplyChanceByValueMultiplePerCount(eventItems);
  Append(rewards, std::move(eventItems));

  rewards = ItemInventoryDataListMergeSystem::GetMergeToUniqueList(rewards);
  ItemGoldLimitSystem::OnCheckAndSetGoldLimit(rewards);
  ItemHistorySystem::OnExceptRewardItemCheck(rewards);
  return rewards;
}

ItemList CalculationSpinKingStageGoldRewardSystem::GetClearStageGoldRewardPerAndMonsterCountAmount(
    float factor) {
  const auto unit = float(
      Calculation::StageRewardConvertSystem::GetStagePerToGold(GetData::PlayerMainStageData()->StageLevel));
  ItemList rewards = TypeConverterSystem::GetKeyValueToList("Item_Gold", ToInteger(unit * factor));
  Calculation::StageRewardConvertSystem::OnCalculateIdleGoldAndIdleExpByGetPer(rewards);
  return rewards;
}

}  // namespace Tessera::Calculation
