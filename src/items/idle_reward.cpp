#include "items/idle_reward.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/documents/title_records.h"
#include "account/played_days.h"
#include "account/server_manager.h"
#include "core/data/setting_sto.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "items/item_adding.h"
#include "items/popups/item_alerts.h"
#include "stats/formulas/stage_rewards.h"

namespace Tessera {

void IdleRewardSystem::OnStartCheck() {
  DateTime lastPlay = GetData::PlayerTitleData()->LastPlayDateTime;
  if (!lastPlay.IsSet()) return;
  const DateTime now = GetDateTime::GetServerCaptureTime();
  // A clock that ran ahead has left a day to come. From the next day on, what was sent last tells when he was
  // here: until then he has been paid already.
  const std::string today = GetDateTime::GetServerCaptureToday();
  if (lastPlay.ToDateText() > today && today > GetData::Player()->TodayDate)
    lastPlay = GetData::Player()->ServerVersionLastDateTime;
  const double seconds = SecondsBetween(lastPlay, now);
  const int minutes = int(std::clamp(seconds / 60, 0., double(SettingSTO::IdleRewardMaxMinutes)));
  if (minutes >= SettingSTO::IdleRewardMinimumMinutes) OnPay(minutes);
}

void IdleRewardSystem::OnPlay() {
  DateTime& last = GetData::PlayerTitleData()->LastPlayDateTime;
  const DateTime now = GetDateTime::GetServerTime();
  // While the clock has just gone back, the later time stands: or a clock put right would look like an
  // absence.
  if (last <= now || !IsTakenToday(last)) last = now;
}

void IdleRewardSystem::OnPay(int minutes) {
  if (minutes < 1) return;
  minutes = std::min(minutes, SettingSTO::IdleRewardMaxMinutes);
  const ItemList rewards = Calculation::IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(minutes);
  if (rewards.empty()) return;
  // The same absence is never paid twice.
  GetData::PlayerTitleData()->LastPlayDateTime = {};
  ItemToInventorySystem::OnAddItemListToInventory(rewards);
  Alert::ItemGet::ToastPop(rewards, GetWord::Key("Lang_Idle_Reward_List", {std::to_string(minutes)}));
  ServerManager::GetInstance().EventLogSys.OnIdleRewardGetLog(minutes);
}

}  // namespace Tessera
