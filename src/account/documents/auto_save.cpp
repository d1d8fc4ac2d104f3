#include "account/documents/auto_save.h"

#include "account/documents/client_save.h"
#include "account/save_load_manager.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

void SendChangedAccount() {
  if (!RunData<GetDataRealTime>().IsNeedSaveUserInfo) return;
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  manager.ServerUserInfoSaveSys.Save();
  manager.ClientSaveSys.OnSetNeedSaveUserInfoComplete();
}

}  // namespace

Routine ClientAutoSaveSystem::AutoSaveLoop() {
  constexpr double kShortestPause = 1, kLongestPause = 10;
  co_await Until([] { return DataManager::GetInstance().IsPlaySceneLoadDone; });
  ClientSaveSystem& saver = SaveLoadManager::GetInstance().ClientSaveSys;
  while (true) {
    SendChangedAccount();
    isHurried_ = false;
    saver.OnPlayDataSave();
    co_await NextFrame();
    saver.OnPlayDataSync();
    co_await Seconds(kShortestPause);
    co_await UntilOrTimeout([this] { return isHurried_; }, kLongestPause - kShortestPause);
    NotifyIfSavesFail();
  }
}

void ClientAutoSaveSystem::NotifyIfSavesFail() {
  const bool isFailing = SaveLoadManager::GetInstance().Documents().HasFailed();
  if (isFailing && !isPlayerNotified_)
    Alert::NoticePopup::Open(GetWord::Key("Lang_Default_Notice"),
                             {GetWord::Key("Lang_Save_On_Device_Fail"), {Speaker::Bix}});
  isPlayerNotified_ = isFailing;
}

void ClientAutoSaveSystem::OnAutoSaveStart() {
  if (!autoSaveHandle_.IsRunning()) GameRoutines().Start(autoSaveHandle_, AutoSaveLoop());
}

void ClientAutoSaveSystem::OnStopAutoSave() {
  autoSaveHandle_.Stop();
  SendChangedAccount();  // the player may continue on another device
}

bool ClientAutoSaveSystem::OnManualSave() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  ClientSaveSystem& saver = manager.ClientSaveSys;
  saver.OnUserInfoSave();
  saver.OnUserInfoSync();
  saver.OnPlayDataSave();
  saver.OnPlayDataSync();
  if (manager.Documents().Finish()) return true;
  CustomLog::ErrorStop("the documents couldn't be saved on this device");
  return false;
}

}  // namespace Tessera
