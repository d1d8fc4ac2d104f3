#include "account/documents/reconciliation.h"

#include <algorithm>

#include "account/app.h"
#include "account/documents/daily_backup.h"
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

// A document that was only just made, for want of one here, has nothing to set against a copy on the server.
bool IsServerAhead(const ServerUserInfoLoadSystem& load, const UserInfoData& local, bool isLocalNew) {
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

std::string FileName() {
  return ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo);
}

// When somebody last played on.
std::string LastPlayed(const PlayerData& player) {
  const DateTime played =
      player.PlayerTitleUseData ? player.PlayerTitleUseData->LastPlayDateTime : DateTime();
  return GetDateTime::UTCStrToLocalStr(std::max(played, player.ServerVersionLastDateTime).ToDateTimeText());
}

AskPlayer AskForServerCopy(DateTime savedAt) {
  const std::string time = GetDateTime::UTCStrToLocalStr(savedAt.ToDateTimeText());
  return {GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Title"),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Desc", {time}),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Accept"),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Reject")};
}

AskPlayer AskWhichCopy(const PlayerData& local, const PlayerData& server) {
  return {GetWord::Key("Lang_User_Data_Compare_Both_Title"),
          GetWord::Key("Lang_User_Data_Compare_Both_Desc", {LastPlayed(local), LastPlayed(server)}),
          GetWord::Key("Lang_User_Data_Compare_Both_Server"),
          GetWord::Key("Lang_User_Data_Compare_Both_Local")};
}

AskPlayer AskForLocalCopy() {
  return {GetWord::Key("Lang_User_Data_Compare_Both_Title"),
          GetWord::Key("Lang_User_Data_Compare_Both_Local_Desc"),
          GetWord::Key("Lang_Server_Player_Data_Load_System_Down_Pop_Accept"),
          GetWord::Key("Lang_User_Data_Compare_Both_Back")};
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
  const bool isLocalNew = manager.ClientPlayerDataLoadSys.IsNew;
  if (!server.Result || (!isLocalNew && IsContained(*server.Result, local->ServerCopyDateTimeList))) {
    Publish(std::move(local));
    co_return;
  }

  // Somebody went on from elsewhere.
  bool isServerChosen = isLocalNew, isLocalChosen = false;
  while (!isServerChosen && !isLocalChosen) {
    isServerChosen = co_await AskWhichCopy(*local, *server.Result);
    isLocalChosen = !isServerChosen && co_await AskForLocalCopy();  // the back key chooses nothing
  }
  if (isLocalChosen) {
    ServerPlayerDataFirebaseBackupSystem::KeepRefused(*server.Result);
    RememberServerCopy(*local, server.Result->ServerVersionLastDateTime);
    KeepHere(FileName(), *local);
    Publish(std::move(local));
    co_return;
  }
  co_await Ended(StartRoutine(GuardDeviceChange()));
  if (!isChangeAllowed_) co_return;
  const bool isTaken = !isLocalNew || co_await AskForServerCopy(server.Result->ServerVersionLastDateTime);
  ServerManager::GetInstance().EventLogSys.OnDeviceChangeLog(local->Version, server.Result->Version, isTaken);
  if (!isTaken) {
    RunData<AppSystem>().OnGameQuit();
    co_return;
  }
  if (!isLocalNew) ServerPlayerDataFirebaseBackupSystem::KeepRefused(*local);
  RememberServerCopy(*server.Result, server.Result->ServerVersionLastDateTime);
  KeepHere(FileName(), *server.Result);
  Publish(std::move(server.Result));
  // A copy that isn't on this device doesn't count as a change: the next start asks again, and must not be
  // refused.
  if (manager.Documents().Finish()) RecordDeviceChange();
}

Routine CompareServerClientPlayerDataSystem::GuardDeviceChange() {
  isChangeAllowed_ = false;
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
  if (verdict.isOver) ServerManager::GetInstance().EventLogSys.OnDeviceChangeOverLog();
  if (verdict.isWarned) {
    Alert::FlowNotice::Key("Lang_User_Data_Compare_Warning");
    co_await Seconds(2);
  }
  if (verdict.answer == DeviceChangeVerdict::Answer::WaitHour) {
    co_await TellAndQuit("Lang_User_Data_Compare_Wait_Hour");
    co_return;
  }
  isChangeAllowed_ = true;
}

}  // namespace Tessera
