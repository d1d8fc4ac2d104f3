#include "contents/wheel/wheel_rules.h"

#include <algorithm>
#include <vector>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "contents/content_records.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/timed_points.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/summon/draw_save.h"
#include "quests/quest_tracker.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

TimedPoints Points() {
  ContentPlayData& saved = *GetData::PlayerContentData();
  return {saved.SpinKingChargePoint, saved.SpinKingLastChargeDateTime, SettingSTO::SpinKingMaxPoint,
          SettingSTO::SpinKingPointChargeSeconds, SettingSTO::SpinKingFirstPoint};
}

bool IsLoggedPrize(int sector) {
  return sector == 8 || sector == 10;
}

ItemList PrizeOf(const SpinRewardInfo& sector) {
  switch (sector.Reward_Type) {
    case SpinRewardEnum::Stage_Gold:
      return Calculation::CalculationSpinKingStageGoldRewardSystem::
          GetClearStageGoldRewardPerAndMonsterCountAmount(float(sector.Stage_Gold_Per));
    case SpinRewardEnum::Reward_Item_Pack:
      return ItemPackSystem::GetItemPackList(sector.Reward_Item_Pack_Key);
    default:
      return {};
  }
}

}  // namespace

// --- Points

bool SpinKingCheckSystem::IsHavePoint() {
  return Points().held > 0;
}

int SpinKingRecordSystem::GetCurrentPoint() {
  return Points().held;
}
void SpinKingRecordSystem::OnUseOneTimePointAndLastTimeSet() {
  Points().Take();
}
double SpinKingRecordSystem::GetNextPointRemainSeconds() {
  return Points().UntilNext();
}

void SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime() {
  Points().Charge();
}

// --- Sectors

const SpinRewardInfo* SpinKingRewardPickSystem::GetOneRewardInfoPick() {
  const auto& sectors = SpinSTO::GetInstance().SpinRewardInfoDic;
  std::vector<double> weights;
  for (const auto& [key, sector] : sectors) weights.push_back(sector.Chance_Rate);
  const int drawn = GetChance::WeightRandomIndex(weights);
  return drawn < 0 ? nullptr : &std::next(sectors.begin(), drawn)->second;
}

const SpinRewardInfo* SpinKingInfoSystem::GetSpinDungeonBattleRewardInfo() {
  for (const auto& [key, sector] : SpinSTO::GetInstance().SpinRewardInfoDic)
    if (sector.Reward_Type == SpinRewardEnum::Dungeon_Battle) return &sector;
  return nullptr;
}

// --- A turn

const SpinRewardInfo* StartTurn() {
  if (!SpinKingCheckSystem::IsHavePoint()) return nullptr;
  const SpinRewardInfo* sector = SpinKingRewardPickSystem::GetOneRewardInfoPick();
  if (!sector) return nullptr;
  SpinKingRecordSystem::OnUseOneTimePointAndLastTimeSet();
  SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime();
  QuestTracker::Set(QuestConditionTargetEnum::Gold_King_Play_Count, 1, QuestAddType::Add);
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
  return sector;
}

ItemList PayTurn(const SpinRewardInfo& sector) {
  const int place = int(sector.Start_Angle);
  if (IsLoggedPrize(place)) ServerManager::GetInstance().EventLogSys.OnSpinPlayLog(place);
  const ItemList won = PrizeOf(sector);
  ItemToInventorySystem::OnAddItemListToInventory(won);
  constexpr int kTurnsBetweenServerSaves = 10;
  SaveDraw("SpinPlay10Save", 1, kTurnsBetweenServerSaves);
  return won;
}

}  // namespace Tessera
