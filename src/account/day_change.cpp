#include "account/day_change.h"

#include "account/documents/player_documents.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data.h"

namespace Tessera {

void NewDateStartSystem::OnReSet() {
  DataManager& data = DataManager::GetInstance();
  GetData::Player()->TodayDate = data.ServerDateTime.ToDateText();
  GetData::PlayerTitleData()->TodayStartDateTime = data.ServerDateTime;
}
void NewDateStartSystem::SetDailyGiftItemList() {}

bool FirstUserSystem::IsFirstUser() const {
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

void FirstUserSystem::OnGiftStarterToPost() {}

void LogOnUserSystem::OnSetLogOnUserData() {
  GetData::PlayerTitleData()->TodayStartDateTime = DataManager::GetInstance().ServerDateTime;
}

}  // namespace Tessera
