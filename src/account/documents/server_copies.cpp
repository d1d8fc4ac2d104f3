#include "account/documents/server_copies.h"

#include <algorithm>
#include <cmath>
#include <future>

#include "account/documents/copy_history.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_manager.h"
#include "account/server_names.h"
#include "account/signin/duplicate_login.h"
#include "core/data/custom_log.h"
#include "core/encoding/compression.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "core/screens/alert.h"
#include "engine/clock.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "services/playfab.h"

namespace Tessera {

namespace {

std::string KeyOf(const UserInfoData*) {
  return ServerCallNameSystem::GetUserInfoClientFileName();
}
std::string KeyOf(const PlayerData*) {
  return ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo);
}

// Returns nullptr if the value can't be read.
template <class Document>
std::unique_ptr<Document> Unpack(const std::string& value) {
  auto document = std::make_unique<Document>();
  std::optional<std::string> json = Compression::Decompress(value);
  if (!json || !FromJson(std::move(*json), *document)) return nullptr;
  if constexpr (std::is_same_v<Document, PlayerData>) NameFirstRun(*document);
  return document;
}

constexpr double kLongestSave = 20;
// Seconds to wait for the write on this device, which is usually done already. The copy is sent even if the
// write fails, for example because the disk is full.
constexpr double kLongestWrite = 1;
constexpr double kAutoSaveThrottle = 5 * 60;

}  // namespace

// --- Loading

template <class Document>
void ServerDocumentLoad<Document>::LoadRequest() {
  IsComplete = IsFailed = IsUnreadable = false;
  Result.reset();
  const std::string key = KeyOf(Result.get());
  PlayFab().GetUserData({.Keys = {key}}, [this, key, request = ++requests_](const auto& answer) {
    if (request != requests_) return;
    IsFailed = answer.IsFailed();
    IsComplete = !IsFailed;
    if (IsFailed) CustomLog::ErrorStop(answer.error.Report);
    const UserDataRecord* record = answer.IsDone() ? answer.value.Find(key) : nullptr;
    if (!record) return;
    Result = Unpack<Document>(record->Value);
    if (Result) return;
    CustomLog::ErrorStop("the server's copy of " + key + " can't be read");
    IsUnreadable = true;
    SaveLoadManager::GetInstance().Documents().Write(key + ".unreadable.server", record->Value);
  });
}

template class ServerDocumentLoad<UserInfoData>;
template class ServerDocumentLoad<PlayerData>;

// --- Saving

void ServerDocumentSave::Request(std::string_view reason) {
  IsComplete = false;
  // Add the reason even if nothing can be sent any more. Otherwise an earlier save that is still running
  // would set IsComplete, although this one was never accepted.
  reasons_.emplace_back(reason);
  if (!SaveLoadManager::GetInstance().IsSuperseded && !saving_.IsRunning())
    GameRoutines().Start(saving_, SendAll());
}

Routine ServerDocumentSave::SendAll() {
  while (!reasons_.empty()) {
    const std::vector<std::string> reasons = std::exchange(reasons_, {});
    std::optional<Copy> copy = PrepareCopy();
    if (SaveLoadManager::GetInstance().IsSuperseded) break;  // PrepareCopy() may have set this
    if (!copy) continue;
    // Another thread compresses the text, because that can take longer than a frame.
    auto packing = std::async(std::launch::async,
                              [json = std::move(copy->json)] { return Compression::Compress(json); });
    for (int frame = 0; frame < 3; ++frame) co_await NextFrame();
    SaveLoadManager::GetInstance().Documents().Finish(kLongestWrite);

    UpdateUserDataRequest request;
    request.Data[copy->key] = packing.get();
    request.Permission = copy->isPublic ? UserDataPermission::Public : UserDataPermission::Private;
    request.MayReplace = std::move(copy->mayReplace);
    const auto answer = std::make_shared<std::optional<Answer<Accepted>>>();
    PlayFab().UpdateUserData(std::move(request), [answer](const auto& given) { *answer = given; });
    co_await UntilOrTimeout([&answer] { return answer->has_value(); }, kLongestSave);

    if (*answer && (*answer)->IsDone()) {
      IsComplete = reasons_.empty();
      isFailing_ = false;
      LogInfo(copy->key + " is saved online");
      OnAccepted(reasons);
    } else if (*answer && (*answer)->error.Code == ServiceErrors::kConflict) {
      UserDuplicateSystem::OnPlayedElsewhere();
    } else {
      OnFailed();
      if (std::exchange(isFailing_, true)) continue;
      Alert::FlowNotice::Key("Lang_Save_On_Server_Fail");
      CustomLog::ErrorStop("saving " + copy->key + ": " +
                           (*answer ? (*answer)->error.Report : std::string("no answer")));
    }
  }
}

std::optional<ServerDocumentSave::Copy> ServerUserInfoSaveSystem::PrepareCopy() {
  const UserInfoData* userInfo = GetData::UserInfo();
  if (!userInfo) return std::nullopt;
  SaveLoadManager::GetInstance().ClientSaveSys.OnUserInfoFirstSave();
  return Copy{KeyOf(userInfo), ToJson(*userInfo), true};
}

void ServerUserInfoSaveSystem::OnFailed() {
  RunData<GetDataRealTime>().IsNeedSaveUserInfo = true;  // the next automatic save tries again
}

void ServerPlayerDataSaveSystem::Save(std::string_view saveType) {
  // The absolute value: if the device's clock was set back, the difference is negative. Automatic saves would
  // then stop until the clock has caught up.
  const double passed = std::abs(SecondsBetween(lastSaveDateTime_, GameClock().DeviceTime()));
  if (saveType == "Auto30MSave" && !IsOverdue && passed < kAutoSaveThrottle) return;
  Request(saveType);
}

std::optional<ServerDocumentSave::Copy> ServerPlayerDataSaveSystem::PrepareCopy() {
  PlayerData* player = GetData::Player();
  if (!player) return std::nullopt;
  player->ServerVersionLastDateTime = GameClock().DeviceTime();
  ClientSaveSystem& saver = SaveLoadManager::GetInstance().ClientSaveSys;
  saver.OnPlayDataSave();
  saver.OnPlayDataSync();
  // The server's copy may be replaced if this progress contains it. A copy that can't be read may be
  // replaced, too, because LoadRequest backs up such copies.
  PlayerData history;
  history.PlayedRunList = player->PlayedRunList;
  const auto mayReplace = [history = std::move(history)](const std::string& stored) {
    const std::unique_ptr<PlayerData> copy = Unpack<PlayerData>(stored);
    return !copy || IsContained(*copy, history);
  };
  return Copy{KeyOf(player), ToJson(*player), false, mayReplace};
}

void ServerPlayerDataSaveSystem::OnAccepted(const std::vector<std::string>& reasons) {
  lastSaveDateTime_ = GameClock().DeviceTime();
  IsOverdue = false;
  for (const std::string& reason : reasons) ServerManager::GetInstance().EventLogSys.OnServerSaveLog(reason);
}

}  // namespace Tessera
