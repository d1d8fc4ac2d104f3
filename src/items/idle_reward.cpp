#include "items/idle_reward.h"

#include <algorithm>

#include "account/documents/get_data.h"
#include "account/documents/title_records.h"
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
  const DateTime lastPlay = GetData::PlayerTitleData()->LastPlayDateTime;
  if (!lastPlay.IsSet()) return;
  const double seconds = SecondsBetween(lastPlay, GetDateTime::GetServerCaptureTime());
  const int minutes = int(std::clamp(seconds / 60, 0., double(SettingSTO::IdleRewardMaxMinutes)));
  if (minutes >= SettingSTO::IdleRewardMinimumMinutes) OnPay(minutes);
}

void IdleRewardSystem::OnPlay() {
  GetData::PlayerTitleData()->LastPlayDateTime = GetDateTime::GetServerTime();
}

void IdleRewardSystem::OnPay(int minutes) {
  if (minutes < 1) return;
  minutes = std::min(minutes, SettingSTO::IdleRewardMaxMinutes);
  const ItemList rewards = Calculation::IdleRewardSystem::GetIdleRewardPackageByTotalMinutes(minutes);
  if (rewards.empty()) return;
  // Otherwise OnStartCheck could pay for the same time again.
  GetData::PlayerTitleData()->LastPlayDateTime = {};
  ItemToInventorySystem::OnAddItemListToInventory(rewards);
  Alert::ItemGet::ToastPop(rewards, GetWord::Key("Lang_Idle_Reward_List", {std::to_string(minutes)}));
  ServerManager::GetInstance().EventLogSys.OnIdleRewardGetLog(minutes);
}

}  // namespace Tessera
