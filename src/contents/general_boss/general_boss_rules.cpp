#include "contents/general_boss/general_boss_rules.h"

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "battle/stage/stage_records.h"
#include "contents/content_records.h"
#include "contents/content_table.h"
#include "core/numbers/get_date_time.h"
#include "engine/numbers.h"
#include "engine/run_data.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "stats/formulas/monster_formulas.h"

namespace Tessera {

namespace {

constexpr int kRewardGrowth = 100;

GeneralBossRecordData& MonthRecord() {
  return *GetData::PlayerContentData()->GeneralBossRecordUseData;
}

const std::string& RewardPack() {
  return ContentGeneralBossSystem::GetGeneralBossInfo()->Reward_Item_Pack_Key;
}

}  // namespace

const GeneralBossInfo* ContentGeneralBossSystem::GetGeneralBossInfo() {
  const auto& bosses = ContentSTO::GetInstance().GeneralBossInfoDic;
  return bosses.empty() ? nullptr : &bosses.begin()->second;
}

// --- The record

double ContentGeneralBossSystem::GetMyBestRecord() {
  return MonthRecord().MyBestRecord;
}

bool ContentGeneralBossSystem::IsNewBestRecord() {
  return RunData<StageContainer>().HitDamage > GetMyBestRecord();
}

void ContentGeneralBossSystem::OnSetNewBestRecord() {
  MonthRecord().MyBestRecord = RunData<StageContainer>().HitDamage;
}

bool GeneralBossCheckSystem::IsChangeMonth() {
  return MonthRecord().GeneralBossDealInsertDateInt < GetDateTime::GetServerTimeToYearMonthInt();
}

// --- The steps

int ContentGeneralBossSystem::GetNextStepLevel() {
  return MonthRecord().LastClearStepLevel + 1;
}

double ContentGeneralBossSystem::GetGoalDamage(int step) {
  const GeneralBossInfo& boss = *GetGeneralBossInfo();
  return Calculation::ContentGeneralBossSystem::GetCalculateGoalDamage(step, boss.Step_Damage_Start,
                                                                       boss.Step_Damage_Per);
}

double ContentGeneralBossSystem::GetNextGoalDamage() {
  return GetGoalDamage(GetNextStepLevel());
}

int64_t ContentGeneralBossSystem::GetNextRewardAmount() {
  return Plus(ItemPackSystem::GetFirstItemAmount(RewardPack()), Times(kRewardGrowth, GetNextStepLevel()));
}

std::string ContentGeneralBossSystem::GetRewardIcon() {
  return ItemPackSystem::GetFirstItemIcon(RewardPack());
}

ItemList ContentGeneralBossSystem::GetNextRewardItemList() {
  ItemInventoryData reward = ItemPackSystem::GetFirstPackItem(RewardPack());
  reward.Amount = GetNextRewardAmount();
  return {reward};
}

bool ContentGeneralBossSystem::IsRewardClaimTrue() {
  return GetNextGoalDamage() < GetMyBestRecord();
}

ItemList ContentGeneralBossSystem::OnClaimNextStep() {
  if (!IsRewardClaimTrue()) return {};
  const ItemList reward = GetNextRewardItemList();
  ++MonthRecord().LastClearStepLevel;
  ItemToInventorySystem::OnAddItemListToInventory(reward);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return reward;
}

}  // namespace Tessera
