#include "account/documents/reconciliation.h"

#include <algorithm>

#include "account/app.h"
#include "account/documents/copy_history.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "account/user_manager.h"
#include "battle/stage/stage_levels.h"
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
  BeginRun(*player);
  SaveLoadManager::GetInstance().ClientPlayerDataLoadSys.OnCheckUpdateData(*player);
  DataManager& data = DataManager::GetInstance();
  RunData<LoadedDocuments>().PlayerUseData = std::move(player);
  data.IsDoneLoadPlayerData = true;
}

std::string FileName() {
  return ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo);
}

// How far it has come, and when somebody last played on.
std::string Describe(const PlayerData& player) {
  const DateTime played =
      player.PlayerTitleUseData ? player.PlayerTitleUseData->LastPlayDateTime : DateTime();
  const int stage = player.MainStagePlayUseData ? player.MainStagePlayUseData->StageLevel : 1;
  return GetWord::Key("Lang_Stage_Info_UI_Is_Monster", {StageMainStageLevelSystem::GetStageName(stage)}) +
         "\n" +
         GetDateTime::UTCStrToLocalStr(std::max(played, player.ServerVersionLastDateTime).ToDateTimeText());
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
          GetWord::Key("Lang_User_Data_Compare_Both_Desc", {Describe(local), Describe(server)}),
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

CompareServerClientPlayerDataSystem::CompareServerClientPlayerDataSystem() = default;
CompareServerClientPlayerDataSystem::~CompareServerClientPlayerDataSystem() = default;

Routine CompareServerClientPlayerDataSystem::LoadServerCopy() {
  co_await Ended(StartRoutine(UserManager::GetInstance().DuplicateSys.EndOtherRun(local_->PlayedRunList)));
  ServerPlayerDataLoadSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataLoadSys;
  while (true) {
    server.LoadRequest();
    co_await Answered(server);
    if (IsUsable(server, *local_)) co_return;
    if (!co_await RetryOrQuit(server.IsUnreadable ? "Lang_Server_Copy_Unreadable" : "Lang_Server_Fail"))
      co_return;
  }
}

Routine CompareServerClientPlayerDataSystem::Compare() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  ServerPlayerDataLoadSystem& server = manager.ServerPlayerDataLoadSys;
  local_ = manager.ClientPlayerDataLoadSys.Load();
  const bool isLocalNew = manager.ClientPlayerDataLoadSys.IsNew;
  std::unique_ptr<PlayerData> shown;  // the copy that the player has answered about
  bool isApart = false, isLocalChosen = false;
  while (true) {
    co_await Ended(StartRoutine(LoadServerCopy()));
    if (!IsUsable(server, *local_)) co_return;
    if (!server.Result || (!isLocalNew && IsContained(*server.Result, *local_))) {
      Publish(std::move(local_));
      co_return;
    }
    // An answer may take minutes. It holds for what has grown out of that copy meanwhile.
    if (shown && (shown->ServerVersionLastDateTime == server.Result->ServerVersionLastDateTime ||
                  IsContained(*shown, *server.Result)))
      break;
    isApart = !isLocalNew && (local_->PlayedRunList.empty() || !IsContained(*local_, *server.Result));
    if (!isApart && IsWrittenHere(*server.Result)) break;  // this device couldn't save it

    // Somebody went on from elsewhere.
    bool isServerChosen = !isApart;
    isLocalChosen = false;
    while (!isServerChosen && !isLocalChosen) {
      isServerChosen = co_await AskWhichCopy(*local_, *server.Result);
      isLocalChosen = !isServerChosen && co_await AskForLocalCopy();  // the back key chooses nothing
    }
    if (isServerChosen) {
      co_await Ended(StartRoutine(GuardDeviceChange()));
      if (!isChangeAllowed_) co_return;
      const bool isTaken = isApart || co_await AskForServerCopy(server.Result->ServerVersionLastDateTime);
      ServerManager::GetInstance().EventLogSys.OnDeviceChangeLog(local_->Version, server.Result->Version,
                                                                 isTaken);
      if (!isTaken) {
        RunData<AppSystem>().OnGameQuit();
        co_return;
      }
    }
    shown = std::move(server.Result);
  }

  std::unique_ptr<PlayerData> chosen = std::move(isLocalChosen ? local_ : server.Result);
  if (isApart) {
    const PlayerData& refused = isLocalChosen ? *server.Result : *local_;
    co_await Ended(StartRoutine(
        Insist(refusedSave_, [&refused](RefusedProgressSave& request) { request.OnSave(refused); })));
    if (!refusedSave_.IsComplete) co_return;
    Settle(*chosen, refused);
  }
  RememberServerCopy(*chosen, (isLocalChosen ? server.Result : chosen)->ServerVersionLastDateTime);
  server.IsOutdated = isApart;
  Publish(std::move(chosen));
  KeepHere(FileName(), *GetData::Player());
  // A copy that isn't on this device doesn't count as a change: the next start asks again, and must not be
  // refused.
  if (shown && !isLocalChosen && manager.Documents().Finish()) RecordDeviceChange();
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
