#include "account/documents/reconciliation.h"

#include "account/app.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "core/managers/data_manager.h"
#include "core/numbers/get_date_time.h"
#include "core/screens/alert.h"
#include "core/screens/retry_dialogue.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/run_data.h"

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

// A document that was only just made, for want of one here, has nothing to set against a copy on the server,
// not even against one whose saves were never counted.
template <class Document>
bool IsServerAhead(const ServerDocumentLoad<Document>& load, const Document& local, bool isLocalNew) {
  return load.Result && (isLocalNew || local.Version < load.Result->Version);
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
  if (IsServerAhead(server, *local, manager.ClientUserInfoLoadSys.IsNew)) {
    local = std::move(server.Result);
    manager.ClientUserInfoLoadSys.CheckServerListData(*local);
    KeepHere(ServerCallNameSystem::GetUserInfoClientFileName(), *local);
  }
  RunData<LoadedDocuments>().UserInfoUseData = std::move(local);
  data.IsDoneLoadUserInfoData = true;
}

void Publish(std::unique_ptr<PlayerData> player) {
  SaveLoadManager::GetInstance().ClientPlayerDataLoadSys.OnCheckUpdateData(*player);
  DataManager& data = DataManager::GetInstance();
  RunData<LoadedDocuments>().PlayerUseData = std::move(player);
  data.IsDoneLoadPlayerData = true;
}

AskPlayer AskForServerCopy(DateTime savedAt) {
  const std::string time = GetDateTime::UTCStrToLocalStr(savedAt.ToDateTimeText());
  return {GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Title"),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Desc", {time}),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Accept"),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Reject")};
}

}  // namespace

void CompareServerClientUserInfoSystem::OnCompareData() {
  if (!comparing_.IsRunning()) GameRoutines().Start(comparing_, CompareUserInfo());
}

void CompareServerClientPlayerDataSystem::OnCampareData() {
  if (!comparing_.IsRunning()) GameRoutines().Start(comparing_, Compare());
}

Routine CompareServerClientPlayerDataSystem::Compare() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  std::unique_ptr<PlayerData> local = manager.ClientPlayerDataLoadSys.Load();
  ServerPlayerDataLoadSystem& server = manager.ServerPlayerDataLoadSys;
  while (true) {
    server.LoadRequest();
    co_await Answered(server);
    if (IsUsable(server, *local)) break;
    if (!co_await RetryOrQuit()) co_return;
  }
  if (!IsServerAhead(server, *local, manager.ClientPlayerDataLoadSys.IsNew)) {
    Publish(std::move(local));
    co_return;
  }

  // The server has newer progress, from another device or from before this one lost its files.
  while (true) {
    deviceChangeLoad_.OnLoadWait();
    co_await Answered(deviceChangeLoad_);
    if (deviceChangeLoad_.IsComplete) break;
    if (!co_await RetryOrQuit()) co_return;
  }
  TotalUserInfo& record = RunData<TotalUserInfo>();
  const DeviceChangeVerdict verdict = JudgeDeviceChange(record, DeviceId(), GameClock().DeviceTime());
  if (verdict.isNewDay) record.DeviceChangeDailyCount = 0;
  if (verdict.answer == DeviceChangeVerdict::Answer::WaitSameDevice) {
    co_await TellAndQuit("Lang_User_Data_Compare_Wait_Same");
    co_return;
  }
  ServerEventLogSystem& log = ServerManager::GetInstance().EventLogSys;
  if (verdict.isOver) log.OnDeviceChangeOverLog();
  if (verdict.isWarned) {
    Alert::FlowNotice::Key("Lang_User_Data_Compare_Warning");
    co_await Seconds(2);
  }
  if (verdict.answer == DeviceChangeVerdict::Answer::WaitHour) {
    co_await TellAndQuit("Lang_User_Data_Compare_Wait_Hour");
    co_return;
  }
  const bool isTaken = co_await AskForServerCopy(server.Result->ServerVersionLastDateTime);
  log.OnDeviceChangeLog(local->Version, server.Result->Version, isTaken);
  if (!isTaken) {
    RunData<AppSystem>().OnGameQuit();
    co_return;
  }
  RecordDeviceChange();
  // Kept here at once: were it lost with this run, the next start would have to ask again, and be refused.
  KeepHere(ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo),
           *server.Result);
  Publish(std::move(server.Result));
}

}  // namespace Tessera
