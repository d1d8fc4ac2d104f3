#include "account/documents/reconciliation.h"

#include "account/documents/device_change.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "core/managers/data_manager.h"
#include "core/screens/retry_dialogue.h"
#include "engine/log.h"

namespace Tessera {

namespace {

constexpr double kLongestLoad = 20;

// Both kinds of requests end complete or failed.
template <class Request>
auto Answered(const Request& request) {
  return UntilOrTimeout([&request] { return request.IsComplete || request.IsFailed; }, kLongestLoad);
}

// A copy on the server that can't be read is no reason to begin anew: only progress of this device may go on
// in its place.
template <class Document>
bool IsUsable(const ServerDocumentLoad<Document>& load, const Document& local) {
  return load.IsComplete && (!load.IsUnreadable || local.Version > 0);
}

template <class Document>
void KeepHere(const std::string& name, const Document& document) {
  SaveLoadManager::GetInstance().Documents().Write(name, ToJson(document));
}

Routine CompareUserInfo() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  DataManager& data = DataManager::GetInstance();
  std::unique_ptr<UserInfoData> local = manager.ClientUserInfoLoadSys.Load();
  ServerUserInfoLoadSystem& server = manager.ServerUserInfoLoadSys;
  while (true) {
    server.LoadRequest();
    co_await Answered(server);
    if (IsUsable(server, *local)) break;
    if (!co_await RetryOrQuit()) co_return;
  }
  if (server.Result && local->Version < server.Result->Version) {
    local = std::move(server.Result);
    manager.ClientUserInfoLoadSys.CheckServerListData(*local);
    KeepHere(ServerCallNameSystem::GetUserInfoClientFileName(), *local);
  }
  data.UserInfoUseData = std::move(local);
  data.IsDoneLoadUserInfoData = true;
}

void Publish(std::unique_ptr<PlayerData> player) {
  SaveLoadManager::GetInstance().ClientPlayerDataLoadSys.OnCheckUpdateData(*player);
  DataManager& data = DataManager::GetInstance();
  data.PlayerUseData = std::move(player);
  data.IsDoneLoadPlayerData = true;
}

Routine ComparePlayerData() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  std::unique_ptr<PlayerData> local = manager.ClientPlayerDataLoadSys.Load();
  ServerPlayerDataLoadSystem& server = manager.ServerPlayerDataLoadSys;
  while (true) {
    server.LoadRequest();
    co_await Answered(server);
    if (IsUsable(server, *local)) break;
    if (!co_await RetryOrQuit()) co_return;
  }
  if (!server.Result || local->Version >= server.Result->Version) {
    Publish(std::move(local));
    co_return;
  }

  ServerFirestoreTotalUserInfoLoadSystem record;
  Publish(std::move(server.Result));
}

}  // namespace

void CompareServerClientUserInfoSystem::OnCompareData() {
  if (!comparing_.IsRunning()) GameRoutines().Start(comparing_, CompareUserInfo());
}

void CompareServerClientPlayerDataSystem::OnCampareData() {
  if (!comparing_.IsRunning()) GameRoutines().Start(comparing_, ComparePlayerData());
}

}  // namespace Tessera
