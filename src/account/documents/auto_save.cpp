#include "account/documents/auto_save.h"

#include "account/documents/client_save.h"
#include "account/save_load_manager.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"

namespace Tessera {

namespace {

constexpr double kSecondsBetweenSaves = 10;

Routine SaveOnAndOn() {
  co_await Until([] { return DataManager::GetInstance().IsPlaySceneLoadDone; });
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  ClientSaveSystem& saver = manager.ClientSaveSys;
  while (true) {
    if (GetDataRealTime::IsNeedSaveUserInfo) {
      saver.OnUserInfoSave();
      saver.OnUserInfoSync();
      manager.ServerUserInfoSaveSys.Save();
      saver.OnSetNeedSaveUserInfoComplete();
    }
    saver.OnPlayDataSave();
    co_await NextFrame();
    saver.OnPlayDataSync();
    co_await Seconds(kSecondsBetweenSaves);
  }
}

}  // namespace

void ClientAutoSaveSystem::OnAutoSaveStart() {
  if (!autoSaveHandle_.IsRunning()) GameRoutines().Start(autoSaveHandle_, SaveOnAndOn());
}

void ClientAutoSaveSystem::OnStopAutoSave() {
  autoSaveHandle_.Stop();
}

void ClientAutoSaveSystem::OnManualSave() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  ClientSaveSystem& saver = manager.ClientSaveSys;
  saver.OnUserInfoSave();
  saver.OnUserInfoSync();
  saver.OnPlayDataSave();
  saver.OnPlayDataSync();
  if (!manager.Documents().Finish()) CustomLog::ErrorStop("the documents couldn't be saved on this device");
}

}  // namespace Tessera
