#include "contents/wheel/wheel_rules.h"

#include <algorithm>
#include <vector>

#include "account/documents/get_data.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "contents/content_records.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_chance.h"
#include "core/numbers/get_date_time.h"
#include "items/item_adding.h"
#include "items/item_packs.h"
#include "items/summon/draw_save.h"
#include "quests/alarm_manager.h"
#include "quests/quest_tracker.h"
#include "quests/unlocks.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

namespace {

constexpr int kMost = SettingSTO::SpinKingMaxPoint;
constexpr double kPeriod = SettingSTO::SpinKingPointChargeSeconds;

ContentPlayData& Saved() {
  return *GetData::PlayerContentData();
}

bool IsGreat(int sector) {
  return sector == 8 || sector == 10;
}

ItemList WhatItHolds(const SpinRewardInfo& sector) {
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
  return Saved().SpinKingChargePoint > 0;
}
bool SpinKingCheckSystem::IsPointMax() {
  return Saved().SpinKingChargePoint >= kMost;
}

int SpinKingRecordSystem::GetCurrentPoint() {
  return Saved().SpinKingChargePoint;
}

void SpinKingRecordSystem::OnUseOneTimePointAndLastTimeSet() {
  if (SpinKingCheckSystem::IsPointMax()) Saved().SpinKingLastChargeDateTime = GetDateTime::GetServerTime();
  --Saved().SpinKingChargePoint;
}

double SpinKingRecordSystem::GetNextPointRemainSeconds() {
  if (SpinKingCheckSystem::IsPointMax()) return 0;
  return kPeriod - SecondsBetween(Saved().SpinKingLastChargeDateTime, GetDateTime::GetServerTime());
}

void SpinKingPointChargeCheckSetSystem::OnCheckAndSetPointAndSetLastChargeDateTime() {
  int& points = Saved().SpinKingChargePoint;
  DateTime& last = Saved().SpinKingLastChargeDateTime;
  const DateTime now = GetDateTime::GetServerTime();
  if (SpinKingCheckSystem::IsPointMax()) {
    points = kMost;
    return;
  }
  if (!last.IsSet()) {
    last = now;
    points = SettingSTO::SpinKingFirstPoint;
    return;
  }
  // A clock that once ran ahead must not hold back the points until then.
  last = std::min(last, now);
  const int due = int(std::min(SecondsBetween(last, now) / kPeriod, double(kMost - points)));
  if (due == 0) return;
  last = last.AddSeconds(due * kPeriod);
  points += due;
  ShowDotOfFullWheel();
}

void ShowDotOfFullWheel() {
  std::string stage;
  if (SpinKingCheckSystem::IsPointMax() && !OpenCheckSystem::IsNotYetOpen("Content_Spin_King", stage))
    AlarmManager::GetInstance().NewIconAreaSys.OnShow(NewIconObjectEnum::MainIconSpinKing);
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
  if (IsGreat(place)) ServerManager::GetInstance().EventLogSys.OnSpinPlayLog(place);
  const ItemList won = WhatItHolds(sector);
  ItemToInventorySystem::OnAddItemListToInventory(won);
  constexpr int kTurnsBetweenServerSaves = 10;
  SaveDraw("SpinPlay10Save", 1, kTurnsBetweenServerSaves);
  return won;
}

}  // namespace Tessera
