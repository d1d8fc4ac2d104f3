#include "game/day_change.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/played_days.h"
#include "account/server_manager.h"
#include "core/events/moments.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/ui_manager.h"
#include "social/mail/local_mailbox.h"
#include "social/mail/post_table.h"

namespace Tessera {

namespace {

template <class Rows>
void SendMails(const Rows& rows) {
  for (const auto& [key, row] : rows)
    PostboxLocalSystem::OnAddPackageItemToPost(row.Title_Language_Key, row.Reward_Item_Package_Key,
                                               row.Duration_Day);
}

}  // namespace

void NewDateStartSystem::OnReSet() {
  PlayerData& player = *GetData::Player();
  const std::string previousDate = std::exchange(player.TodayDate, GetDateTime::GetServerToday());
  GetData::PlayerTitleData()->TodayStartDateTime = GetDateTime::GetServerTime();

  Happened(Moment::NewDay);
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
  GetData::PlayerTitleData()->TodayStartDateTime = now;
  player.TodayDate = now.ToDateText();
  TimerNewDayRecordSystem::OnAddNewDay(player.TodayDate);
  player.PlayDays = 1;
}

void FirstUserSystem::OnGiftStarterToPost() {
  SendMails(PostboxSTO::GetInstance().PostboxFirstDic);
}

void LogOnUserSystem::OnSetLogOnUserData() {
  GetData::PlayerTitleData()->TodayStartDateTime = DataManager::GetInstance().ServerDateTime;
}

}  // namespace Tessera
