#include "account/documents/reconciliation.h"

#include <algorithm>
#include <functional>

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
#include "engine/log.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

constexpr double kLongestLoad = 20;

// Whether the start of the game can continue after this answer. If the server's copy can't be read, it may
// only be replaced by a document that was already saved on this device. Otherwise the player would start from
// scratch.
template <class Document>
bool IsUsable(const ServerDocumentLoad<Document>& load, const Document& local) {
  return load.IsComplete && (!load.IsUnreadable || local.Version > 0);
}

// Loads the server's copy, and retries until the answer is usable or the player quits. After quitting,
// IsUsable is false. Runs `prepare` before each attempt.
template <class Document>
Routine LoadFromServer(ServerDocumentLoad<Document>& load, const Document& local,
                       std::function<Routine()> prepare = {}) {
  while (true) {
    if (prepare) co_await Ended(StartRoutine(prepare()));
    load.LoadRequest();
    co_await UntilOrTimeout([&load] { return load.IsComplete || load.IsFailed; }, kLongestLoad);
    if (IsUsable(load, local)) co_return;
    const bool isRetried =
        co_await RetryOrQuit(load.IsUnreadable ? "Lang_Server_Copy_Unreadable" : "Lang_Server_Fail");
    if (!isRetried) co_return;
  }
}

// Whether the server has a newer copy. Any copy counts as newer than a document just created on this device.
bool IsServerAhead(const ServerUserInfoLoadSystem& load, const UserInfoData& local, bool isLocalNew) {
  return load.Result && (isLocalNew || local.Version < load.Result->Version);
}

template <class Document>
void SaveOnDevice(const std::string& name, const Document& document) {
  SaveLoadManager::GetInstance().Documents().Write(name, ToJson(document));
}

Routine CompareUserInfo() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  DataManager& data = DataManager::GetInstance();
  std::unique_ptr<UserInfoData> local = manager.ClientUserInfoLoadSys.Load();
  ServerUserInfoLoadSystem& server = manager.ServerUserInfoLoadSys;
  co_await Ended(StartRoutine(LoadFromServer(server, *local)));
  if (!IsUsable(server, *local)) co_return;
  const bool isServerAhead = IsServerAhead(server, *local, manager.ClientUserInfoLoadSys.IsNew);
  LogInfo(isServerAhead ? "the account continues with the server's copy"
                        : "the account continues with this device's copy");
  if (isServerAhead) {
    local = std::move(server.Result);
    manager.ClientUserInfoLoadSys.CheckServerListData(*local);
    SaveOnDevice(ServerCallNameSystem::GetUserInfoClientFileName(), *local);
  }
  RunData<LoadedDocuments>().UserInfoUseData = std::move(local);
  data.IsDoneLoadUserInfoData = true;
}

void Publish(std::unique_ptr<PlayerData> player, const PlayerData* contained) {
  BeginRun(*player, contained);
  SaveLoadManager::GetInstance().ClientPlayerDataLoadSys.OnCheckUpdateData(*player);
  DataManager& data = DataManager::GetInstance();
  RunData<LoadedDocuments>().PlayerUseData = std::move(player);
  data.IsDoneLoadPlayerData = true;
}

std::string FileName() {
  return ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo);
}

// Describes a copy by the stage it has reached and the time it was last played.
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

void CompareServerClientPlayerDataSystem::OnCompareData() {
  if (!comparing_.IsRunning()) GameRoutines().Start(comparing_, Compare());
}

CompareServerClientPlayerDataSystem::CompareServerClientPlayerDataSystem() = default;
CompareServerClientPlayerDataSystem::~CompareServerClientPlayerDataSystem() = default;

Routine CompareServerClientPlayerDataSystem::LoadServerCopy() {
  return LoadFromServer(SaveLoadManager::GetInstance().ServerPlayerDataLoadSys, *local_,
                        [this] { return EndOtherRun(); });
}

// Ends the account's other run, unless GuardDeviceChange refuses this device: the player must then be able to
// continue in the other run. The server's copy shows whether this is a change of device.
Routine CompareServerClientPlayerDataSystem::EndOtherRun() {
  UserDuplicateSystem& login = UserManager::GetInstance().DuplicateSys;
  co_await Ended(StartRoutine(login.LookForOtherRun(local_->PlayedRunList)));
  if (!login.IsPlayedElsewhere) co_return;
  ServerPlayerDataLoadSystem& server = SaveLoadManager::GetInstance().ServerPlayerDataLoadSys;
  server.LoadRequest();
  co_await UntilOrTimeout([&server] { return server.IsComplete || server.IsFailed; }, kLongestLoad);
  const PlayerData* stored = server.Result.get();
  const bool isChange =
      stored && !IsContained(*stored, *local_) && IsContained(*local_, *stored) && !IsWrittenHere(*stored);
  if (isChange) co_await Ended(StartRoutine(GuardDeviceChange()));
  if (change_ != Change::Refused) co_await Ended(StartRoutine(login.EndOtherRun()));
}

Routine CompareServerClientPlayerDataSystem::Compare() {
  SaveLoadManager& manager = SaveLoadManager::GetInstance();
  ServerPlayerDataLoadSystem& server = manager.ServerPlayerDataLoadSys;
  local_ = manager.ClientPlayerDataLoadSys.Load();

  std::unique_ptr<PlayerData> answered;  // the server's copy that the player was asked about
  bool isLocalChosen = false;
  while (true) {
    co_await Ended(StartRoutine(LoadServerCopy()));
    if (change_ == Change::Refused || !IsUsable(server, *local_)) co_return;
    const PlayerData* stored = server.Result.get();
    if (!stored || IsContained(*stored, *local_)) {
      manager.ServerPlayerDataSaveSys.IsOverdue = !stored || !IsContained(*local_, *stored);
      LogInfo("the game continues with this device's copy");
      Publish(std::move(local_), stored);
      co_return;
    }
    // The player may take minutes to answer, while the server's copy changes. The answer still holds if the
    // new copy is based on the one he was asked about.
    if (answered && (*stored == *answered || IsContained(*answered, *stored))) break;
    isLocalChosen = false;
    const bool hasDiverged = !IsContained(*local_, *stored);
    // Don't ask if the newer copy is from this device. The device then couldn't write it to its own disk, or
    // has lost it.
    if (!hasDiverged && IsWrittenHere(*stored)) break;

    // Ask the player: both copies have changed, or the newer one is from another device.
    bool isServerChosen = !hasDiverged;
    while (!isServerChosen && !isLocalChosen) {
      isServerChosen = co_await AskWhichCopy(*local_, *stored);
      // The choice of this device's copy has to be confirmed, because the back key gives the same answer.
      isLocalChosen = !isServerChosen && co_await AskForLocalCopy();
    }
    if (isServerChosen) {
      co_await Ended(StartRoutine(GuardDeviceChange()));
      if (change_ == Change::Refused) co_return;
      if (!hasDiverged && !co_await AskForServerCopy(stored->ServerVersionLastDateTime)) {
        RunData<AppSystem>().OnGameQuit();
        co_return;
      }
      ServerManager::GetInstance().EventLogSys.OnDeviceChangeLog(local_->Version, stored->Version);
    }
    answered = std::move(server.Result);
  }

  std::unique_ptr<PlayerData> chosen = std::move(server.Result), other = std::move(local_);
  if (isLocalChosen) std::swap(chosen, other);
  LogInfo(isLocalChosen ? "the player chose this device's copy"
                        : "the game continues with the server's copy");
  if (!IsContained(*other, *chosen)) {
    co_await Ended(StartRoutine(
        RetryUntilDone(refusedSave_, [&other](RefusedProgressSave& request) { request.OnSave(*other); })));
    if (!refusedSave_.IsComplete) co_return;
  }
  Settle(*chosen, *other);
  manager.ServerPlayerDataSaveSys.IsOverdue = isLocalChosen;
  Publish(std::move(chosen), other.get());
  SaveOnDevice(FileName(), *GetData::Player());
  // Record the change of device only if the server's copy is now saved on this device. Otherwise the next
  // start may have to repeat the change, and GuardDeviceChange would refuse it, because this device has only
  // just taken over.
  if (answered && !isLocalChosen && manager.Documents().Finish()) RecordDeviceChange();
}

Routine CompareServerClientPlayerDataSystem::GuardDeviceChange() {
  if (change_ == Change::Allowed) co_return;
  change_ = Change::Refused;
  co_await Ended(
      StartRoutine(RetryUntilDone(deviceChangeLoad_, [](auto& request) { request.OnLoadWait(); })));
  if (!deviceChangeLoad_.IsComplete) co_return;
  TotalUserInfo& record = RunData<TotalUserInfo>();
  const DeviceChangeVerdict verdict = JudgeDeviceChange(record, DeviceId(), GameClock().DeviceTime());
  if (verdict.isNewDay) record.DeviceChangeDailyCount = 0;
  if (verdict.answer == DeviceChangeVerdict::Answer::WaitSameDevice) {
    co_await ShowErrorAndQuit("Lang_User_Data_Compare_Wait_Same");
    co_return;
  }
  if (verdict.isWarned) {
    Alert::FlowNotice::Key("Lang_User_Data_Compare_Warning");
    co_await Seconds(2);
  }
  if (verdict.answer == DeviceChangeVerdict::Answer::WaitHour) {
    co_await ShowErrorAndQuit("Lang_User_Data_Compare_Wait_Hour");
    co_return;
  }
  if (verdict.isOver) ServerManager::GetInstance().EventLogSys.OnDeviceChangeOverLog();
  change_ = Change::Allowed;
}

}  // namespace Tessera
