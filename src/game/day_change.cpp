#include "game/day_change.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "battle/stage/quick_idle_reward.h"
#include "contents/content_table.h"
#include "core/managers/data_manager.h"
#include "core/managers/run_data.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "events/event_screens.h"
#include "quests/quest_tracker.h"
#include "social/mailbox.h"
#include "social/post_table.h"
#include "stats/buff_records.h"

namespace Tessera {

namespace {

template <class Rows>
void SendMails(const Rows& rows) {
  for (const auto& [key, row] : rows)
    PostboxLocalSystem::OnAddPackageItemToPost(row.Title_Language_Key, row.Reward_Item_Package_Key,
                                               row.Duration_Day);
}

void ResetDailyQuests() {
  QuestData& quests = *GetData::PlayerQuestData();
  for (auto& [key, quest] : *quests.DailyQuestDic) quest.IsClear = quest.IsClaim = quest.IsAdClaim = false;
  quests.DailyFromNowOnDic->clear();
  quests.DailyBonusPoint = 0;
  quests.DailyBonusClaimDic.clear();
  QuestTracker::Set(QuestConditionTargetEnum::Game_Online_Count, 1, QeustAddType::Current);
}

// Everything that advertisements and buffs give only so often a day.
void ResetDailyUses() {
  PlayerTitleData& title = *GetData::PlayerTitleData();
  for (BuffData& buff : *title.ItemBuffList) buff.DailyUseCount = 0;
  for (GachaCountData& draws : *title.GachaCountUseList) {
    draws.GachaDailyAdCount = 0;
    draws.LastAdDateTime = {};
  }
  for (PetSummonCountRowData& summons : *title.PetSummonCountList) {
    summons.AdSummonCount = 0;
    summons.AdSummonEndDateTime = {};
  }
  GetData::PlayerMainStageData()->QuickIdleRewardDailyCount = 0;
  GetData::PlayerBuffData()->BuffHiddenDailyCount = 0;
  RunData<BuffContainer>().BuffHiddenLastClaimDateTime = {};
}

void ChargeDungeons() {
  auto& records = *GetData::PlayerContentData()->DungeonRecordDic;
  for (const auto& [key, dungeon] : ContentSTO::GetInstance().DungeonInfoDic)
    if (DungeonPlayData* record = records.Find(key); record && dungeon.Daily_Charge_Max_Point > 0)
      record->DailyChargePoint = dungeon.Daily_Charge_Max_Point;
}

// The general boss is fought for a month's record.
void ResetGeneralBoss() {
  GeneralBossRecordData& record = *GetData::PlayerContentData()->GeneralBossRecordUseData;
  const int month = GetDateTime::GetServerTimeToYearMonthInt();
  if (record.GeneralBossDealInsertDateInt < month) record = {.GeneralBossDealInsertDateInt = month};
}

// The place on the board of the player's tier, as it stands when the day begins, earns the day's reward.
void AskForStageReward() {
  const std::string today = GetDateTime::GetServerToday();
  const auto isFiled = [today] {
    for (const StageDailyRewardRowData& row : *GetData::PlayerTitleData()->StageTierDailyRewardList)
      if (row.Today == today) return true;
    return false;
  };
  if (isFiled()) return;
  const LeaderboardEnum board =
      ServerCallNameSystem::GetLeaderboardTierName(GetData::PlayerTitleData()->RankTier);
  PlayFab().GetLeaderboardAroundPlayer(
      {.StatisticName = ServerCallNameSystem::GetLeaderboardName(board), .MaxResultsCount = 1},
      [today, isFiled](const Answer<GetLeaderboardResult>& answer) {
        if (!answer.IsDone() || isFiled()) return;
        PlayerTitleData& title = *GetData::PlayerTitleData();
        for (const PlayerLeaderboardEntry& entry : answer.value.Leaderboard)
          if (entry.PlayFabId == GetData::UserInfo()->PlayfabId && entry.StatValue != 0)
            title.StageTierDailyRewardList->push_back(
                {.Today = today, .TierLevel = title.RankTier, .Ranking = entry.Position + 1});
      });
}

}  // namespace

void NewDateStartSystem::OnReSet() {
  PlayerData& player = *GetData::Player();
  const std::string previousDate = std::exchange(player.TodayDate, GetDateTime::GetServerToday());
  GetData::PlayerTitleData()->TodayStartDateTime = GetDateTime::GetServerTime();

  ResetDailyQuests();
  ResetDailyUses();
  ChargeDungeons();
  ResetGeneralBoss();
  SetDailyGiftItemList();
  AskForStageReward();

  OpenOrLeaveOut(Screen<QuickIdleRewardUIManager>());
  OpenOrLeaveOut(Screen<RotationAttendanceUIManager>());
  ServerManager::GetInstance().EventLogSys.OnNewDayLog(previousDate, player.TodayDate);
}

void NewDateStartSystem::SetDailyGiftItemList() {
  SendMails(PostboxSTO::GetInstance().PostboxDailyDic);
}

bool FirstUserSystem::IsFirstUser() {
  return GetData::Player()->PlayDays == 0;
}

void FirstUserSystem::OnSetFirstUserData() {
  const DateTime now = DataManager::GetInstance().ServerDateTime;
  PlayerData& player = *GetData::Player();
  PlayerTitleData& title = *GetData::PlayerTitleData();
  title.TodayStartDateTime = now;
  player.TodayDate = now.ToDateText();
  if (!title.NewDayList) title.NewDayList.emplace();
  title.NewDayList->push_back(player.TodayDate);
  player.PlayDays = 1;
}

void FirstUserSystem::OnGiftStarterToPost() {
  SendMails(PostboxSTO::GetInstance().PostboxFirstDic);
}

void LogOnUserSystem::OnSetLogOnUserData() {
  GetData::PlayerTitleData()->TodayStartDateTime = DataManager::GetInstance().ServerDateTime;
}

}  // namespace Tessera
