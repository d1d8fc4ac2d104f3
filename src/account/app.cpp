#include "account/app.h"

#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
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

constexpr double kLongestServerSave = 5;  // each; the documents are safe here by then

auto Saved(const ServerDocumentSave& save) {
  return UntilOrTimeout([&save] { return !save.IsRunning(); }, kLongestServerSave);
}

Routine SaveAndQuit(AppSystem& app) {
  GameClock().Stop("quit");
  if (UIManager::GetInstance().IsDone)
    Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key("Lang_Default_Server_Loading"));
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  manager.ClientAutoSaveSys.OnStopAutoSave();
  if (GetData::Player()) ItemDropMonoUpdateSystem::OnGetAll();
  const bool isSavedHere = manager.ClientAutoSaveSys.OnManualSave();
  if (GetData::UserInfo()) {
    manager.ServerUserInfoSaveSys.Save();
    co_await Saved(manager.ServerUserInfoSaveSys);
  }
  if (GetData::Player()) {
    manager.ServerPlayerDataSaveSys.Save("QuickOutSave");
    co_await Saved(manager.ServerPlayerDataSaveSys);
  }
  if (!isSavedHere) co_await TellAndQuit("Lang_Save_On_Device_Fail");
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
  if (!isQuitting_ && !savingAndQuitting_.IsRunning())
    GameRoutines().Start(savingAndQuitting_, SaveAndQuit(*this));
}

void AppSystem::OnAppStartCountPlus() {
  ++GetData::UserInfo()->AppStartCount;
  SaveLoadManager::GetInstance().ClientSaveSys.OnSetNeedSaveUserInfo();
}

bool AppSystem::IsFirstInstall() const {
  return GetData::UserInfo()->AppStartCount < 1;
}

}  // namespace Tessera
