#include "account/app.h"

#include "account/documents/get_data.h"
#include "account/documents/user_info_records.h"
#include "account/save_load_manager.h"
#include "account/user_manager.h"
#include "battle/drops/monster_drops.h"
#include "core/managers/data_manager.h"
#include "core/screens/retry_dialogue.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/canvas/platform.h"
#include "engine/clock.h"

namespace Tessera {

namespace {

constexpr double kLongestServerSave = 5;  // seconds to wait for each document

auto Saved(const ServerDocumentSave& save) {
  return UntilOrTimeout([&save] { return !save.IsRunning(); }, kLongestServerSave);
}

bool IsOnServer() {
  const SaveLoadManager& manager = SaveLoadManager::GetInstance();
  return manager.ServerUserInfoSaveSys.IsComplete && manager.ServerPlayerDataSaveSys.IsComplete;
}

Routine SendSaves(std::string_view reason) {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  if (GetData::UserInfo()) {
    manager.ServerUserInfoSaveSys.Save();
    co_await Saved(manager.ServerUserInfoSaveSys);
  }
  if (GetData::Player()) {
    manager.ServerPlayerDataSaveSys.Save(reason);
    co_await Saved(manager.ServerPlayerDataSaveSys);
  }
}

Routine EndWithSaves(AppSystem& app, std::string_view reason, bool mustReachServer) {
  GameClock().Stop("quit");
  if (UIManager::GetInstance().IsDone)
    Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key("Lang_Default_Server_Loading"));
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  manager.ClientAutoSaveSys.OnStopAutoSave();
  if (GetData::Player()) ItemDropMonoUpdateSystem::OnGetAll();
  const bool isSavedHere = manager.ClientAutoSaveSys.OnManualSave();
  for (bool isTrying = true; isTrying;) {
    co_await Ended(StartRoutine(SendSaves(reason)));
    isTrying = mustReachServer && !IsOnServer();
    if (isTrying) isTrying = co_await RetryOrQuit();
  }
  UserManager::GetInstance().DuplicateSys.OnEnd();
  if (!isSavedHere) co_await ShowErrorAndQuit("Lang_Save_On_Device_Fail");
  app.OnGameQuit();
}

}  // namespace

void AppSystem::OnGameQuit() {
  isQuitting_ = true;
  QuitProgram();
}

void AppSystem::OnWindowClosed() {
  if (DataManager::GetInstance().IsPlaySceneLoadDone)
    OnGameSaveAndQuit();
  else
    OnGameQuit();
}

void AppSystem::OnGameSaveAndQuit() {
  SaveAndQuit("QuickOutSave", false);
}

void AppSystem::OnServerSaveAndQuit() {
  SaveAndQuit("SaveButton", true);
}

void AppSystem::SaveAndQuit(std::string_view reason, bool mustReachServer) {
  if (!isQuitting_ && !savingAndQuitting_.IsRunning())
    GameRoutines().Start(savingAndQuitting_, EndWithSaves(*this, reason, mustReachServer));
}

void AppSystem::OnAppStartCountPlus() {
  ++GetData::UserInfo()->AppStartCount;
  SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
}

bool AppSystem::IsFirstInstall() const {
  return GetData::UserInfo()->AppStartCount < 1;
}

}  // namespace Tessera
