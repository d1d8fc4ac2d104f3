// Tests a player who owns nearly every kind of item. Quests must count what he does, and he must be as strong
// after a restart as before.
#include <gtest/gtest.h>

#include <set>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "economy/simulated_player.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "items/item_table.h"
#include "places.h"
#include "quests/guide/guide_tables.h"
#include "quests/quest_tables.h"
#include "stats/buffs.h"
#include "stats/sources/growth_stats.h"
#include "stats/stat_sources.h"
#include "stats/stat_store.h"

namespace Tessera {
namespace {

class PlayerWithManyItems : public testing::Test {
 protected:
  PlayerWithManyItems() {
    GetData::PlayerMainStageData()->StageLevel = 400;
    GetData::PlayerTitleData()->ClassGradeLevel = 3;
    for (const auto& [key, item] : ItemSTO::GetInstance().Dic)
      if (item.Item_Type != ItemTypeEnum::PetFairy && item.Item_Type != ItemTypeEnum::PartnerWeapon)
        ItemToInventorySystem::OnAddItemToInventory(key, 30);
    for (const char* key : {"Item_Gold", "Item_Ruby", "Item_Stat_Point", "Item_Stat_Dice"})
      ItemToInventorySystem::OnAddItemToInventory(key, 3'000);
    for (auto& [key, piece] : *GetData::PlayerInventoryData()->EquipmentInventoryDic) piece.Level = 20;
    player.StayAway(1);  // the player spends these items when he returns
  }
  EconomyPlayer player{{.content = kContentFolder}};
};

TEST_F(PlayerWithManyItems, IsAsStrongAfterARestartAsBefore) {
  StatClassGradeSystem::SetClassGradeCalculateToDic();  // as after a class duel
  auto& records = RunData<PlayerStatRecords>().PlayerUseStatDic;
  const auto before = records;
  StatDataSystem::OnSetPlayerStatDic();
  RenewAllStats();
  for (const auto& [source, strength] : before) {
    if (source == StatDicEnum::MainBuff) continue;  // blessings, which RenewAllStats() leaves out
    EXPECT_FALSE(strength == StatData()) << source << " adds no stats";
    EXPECT_TRUE(records[source] == strength) << source;
  }
}

template <class Quests>
void AddTargets(std::set<QuestConditionTargetEnum>& targets, const Quests& quests) {
  for (const auto& [key, quest] : quests) targets.insert(quest.Condition_Target_Type);
}

TEST_F(PlayerWithManyItems, AdvancesEveryKindOfQuest) {
  std::set<QuestConditionTargetEnum> targets;
  AddTargets(targets, QuestDailySTO::GetInstance().InfoDic);
  AddTargets(targets, QuestAchieveSTO::GetInstance().InfoDic);
  AddTargets(targets, SevenDayQuestSTO::GetInstance().InfoDic);
  AddTargets(targets, GuideQuestSTO::GetInstance().Dic);
  player.Play(60);
  MainStagePlayData& stages = *GetData::PlayerMainStageData();
  stages.StageLevel = stages.PlayStageLevel;  // so that the next victory is the first on its stage
  player.Play(60);
  using enum QuestConditionTargetEnum;
  for (const QuestConditionTargetEnum target : targets) {
    const bool isOnlyATap =
        (target >= Ui_Stage_Break_Through && target <= Ui_Auto_Skill) || target == Touch_Ranking_Count;
    EXPECT_TRUE(isOnlyATap || GetData::PlayerQuestData()->AccumulateDic->Find(EnumName(target))->Count > 0)
        << EnumName(target);
  }
  EXPECT_FALSE(player.GuideGoals().empty()) << "the player has completed no goal of the guide";
}

}  // namespace
}  // namespace Tessera
