#include "account/signin/duplicate_login.h"

#include <algorithm>
#include <memory>

#include "account/app.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "account/signin/account_records.h"
#include "battle/drops/monster_drops.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/screens/server_loading.h"
#include "core/screens/ui_manager.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/run_data.h"
#include "services/server_records.h"

namespace Tessera {

namespace {

constexpr double kLongestSave = 60;
// Seconds to wait for an answer, from the back end or another run, and for the last save of a run that ends.
constexpr double kAnswerTimeout = 4, kLastSaveTimeout = 20;
constexpr double kPollSeconds = .2, kRegistrationRetrySeconds = 20;
constexpr char kNobody[] = "";  // value of AuthKey while no run is registered

std::string CollectionName() {
  const bool isApple = DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore;
  return std::string(
      EnumName(isApple ? FirestoreCollectionEnum::UserLoginApple : FirestoreCollectionEnum::UserLogin));
}
const std::string& PlayerId() {
  return RunData<PlayfabContainer>().LoginResultUse.PlayFabId;
}

// Returns the file that holds the key of the account's latest run in this folder, or "nobody's" after
// TakeFolder().
std::filesystem::path KeyFile(const std::filesystem::path& storage, const std::string& player) {
  return storage / ("run.of." + player);
}
std::filesystem::path KeyFile() {
  return KeyFile(Engine::Get().Options().storage, PlayerId());
}

// Writes this run's key into the login document. Keeps a nickname ban that was set or lifted while nobody
// played: this run still has to apply it.
void WriteLogin(const std::string& authKey, OnAnswer<Accepted> done) {
  const DocumentFields login = {{"AuthKey", authKey},
                                {"EntityID", PlayerId()},
                                {"AppVersion", std::string(AppSystem::kVersion)},
                                {"ForceSave", FieldValue()}};  // removed: it was meant for the previous run
  Firestore().RunTransaction(
      CollectionName(), PlayerId(), [login](const DocumentSnapshot*) { return std::optional(login); },
      std::move(done));
}

// Changes the login document, unless another run has taken over the account.
void UpdateLoginDocument(const std::string& authKey, bool isSaving) {
  Firestore().RunTransaction(
      CollectionName(), PlayerId(),
      [own = DataManager::GetInstance().UserAuthKey, authKey, isSaving](const DocumentSnapshot* login) {
        const FieldValue* key = login ? login->Fields.Find("AuthKey") : nullptr;
        const bool isMine = key && (*key == FieldValue(own) || *key == FieldValue(std::string(kNobody)));
        return isMine ? std::optional(DocumentFields{{"AuthKey", authKey}, {"ForceSave", isSaving}})
                      : std::nullopt;
      });
}

void ShowEndNotice(std::string_view textKey) {
  Alert::NoticePopup::OpenFatal(
      GetWord::Key("Lang_Default_Notice"), GetWord::Key(textKey), [] { RunData<AppSystem>().OnGameQuit(); },
      GetWord::Key("Lang_User_Duplicate_System_Game_Exit"));
}

// Ends this run without saving. If another run has taken over, a save could overwrite its progress.
void EndGame(std::string_view textKey) {
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  if (saver.IsSuperseded) return;
  saver.IsSuperseded = true;
  saver.ClientAutoSaveSys.OnStopAutoSave();
  GameClock().Stop("superseded");
  ShowEndNotice(textKey);
}

// Returns a flag of the login document, or nullopt if it is missing or not a boolean.
std::optional<bool> FlagIn(const DocumentFields& fields, std::string_view name) {
  const FieldValue* value = fields.Find(name);
  if (!value) return std::nullopt;
  if (const bool* isOn = std::get_if<bool>(value)) return *isOn;
  CustomLog::ErrorStop("login document: " + std::string(name) + " is no switch");
  return std::nullopt;
}

// Reads the login document. `fields` stays empty if there is no document or no answer.
struct LoginRequest {
  LoginRequest() {
    Firestore().Read(CollectionName(), PlayerId(), [state = state](const Answer<DocumentSnapshot>& answer) {
      if (answer.IsDone()) state->fields = answer.value.Fields;
      state->isAnswered = !answer.IsFailed();
      state->isOver = true;
    });
  }
  auto Ended() const {
    return UntilOrTimeout([state = state.get()] { return state->isOver; }, kAnswerTimeout);
  }
  const std::string* Key() const {
    const FieldValue* key = state->fields.Find("AuthKey");
    return key ? std::get_if<std::string>(key) : nullptr;
  }
  struct State {
    bool isOver = false, isAnswered = false;
    DocumentFields fields;
  };
  std::shared_ptr<State> state = std::make_shared<State>();
};

bool IsKnown(const std::vector<PlayedRunData>& runs, const std::string& key) {
  return std::ranges::find(runs, key, &PlayedRunData::RunKey) != runs.end();
}

// Tries again to register this run and to watch the login document. Otherwise no other run could ask this one
// for its last save. Does nothing if it finds that another run has registered since.
Routine RetryRegistration(UserDuplicateSystem& system, std::string authKey) {
  co_await Seconds(kRegistrationRetrySeconds);
  const LoginRequest request;
  co_await request.Ended();
  const std::string* key = request.Key();
  if (!key || *key == kNobody || IsKnown(GetData::Player()->PlayedRunList, *key))
    system.SetAddUserAuthKeyToServer(authKey);
}

}  // namespace

Routine UserDuplicateSystem::LookForOtherRun(std::vector<PlayedRunData> known) {
  const double start = GameClock().AwakeTime();
  LoginRequest first;
  co_await first.Ended();
  while (!first.state->isAnswered && GameClock().AwakeTime() < start + kAnswerTimeout) {
    co_await Seconds(kPollSeconds);
    first = {};
    co_await first.Ended();
  }
  const std::string* key = first.Key();
  IsPlayedElsewhere = key && *key != kNobody && !IsKnown(known, *key);
}

Routine UserDuplicateSystem::EndOtherRun() {
  Firestore().Update(CollectionName(), PlayerId(), {{"AuthKey", std::string(kNobody)}, {"ForceSave", true}});
  const double asked = GameClock().AwakeTime();
  for (double patience = kAnswerTimeout; GameClock().AwakeTime() < asked + patience;) {
    co_await Seconds(kPollSeconds);
    const LoginRequest request;
    co_await request.Ended();
    if (!request.state->isAnswered) continue;
    if (!FlagIn(request.state->fields, "ForceSave").value_or(false)) co_return;
    // The other run has answered: wait for its last save.
    if (request.Key() && *request.Key() != kNobody) patience = kLastSaveTimeout;
  }
}

Routine UserDuplicateSystem::CheckStillPlayedHere() {
  const LoginRequest request;
  co_await request.Ended();
  const std::string& own = DataManager::GetInstance().UserAuthKey;
  if (request.Key() && !own.empty() && *request.Key() != own) OnPlayedElsewhere();
}

void UserDuplicateSystem::OnEnd() {
  UpdateLoginDocument(kNobody, false);
}

// Saves and ends this run. The run that takes over waits for the saves, but not for long.
Routine UserDuplicateSystem::SaveAndGiveWay() {
  UpdateLoginDocument(DataManager::GetInstance().UserAuthKey, true);
  GameClock().Stop("superseded");
  Screen<ServerLoadingUIManager>().OnOpenUI(GetWord::Key("Lang_Default_Server_Loading"));
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  saver.ClientAutoSaveSys.OnStopAutoSave();
  ItemDropMonoUpdateSystem::OnGetAll();
  // OnStopAutoSave already saves the account's document if it has changed, so only the progress is left.
  const ServerUserInfoSaveSystem& account = saver.ServerUserInfoSaveSys;
  ServerPlayerDataSaveSystem& player = saver.ServerPlayerDataSaveSys;
  player.Save("ForceSave");
  co_await UntilOrTimeout([&] { return !account.IsRunning() && !player.IsRunning(); }, kLastSaveTimeout);
  saver.IsSuperseded = true;  // no more saves: the other run wouldn't get them
  OnEnd();
  Screen<ServerLoadingUIManager>().OnCloseUI();
  ShowEndNotice("Lang_User_Duplicate_System_Warning");
}

void UserDuplicateSystem::OnStartDuplicateListener() {
  const std::string key = GetUserAuthKey();
  if (!Engine::Get().Options().storage.empty() && WriteFileSafely(KeyFile(), key)) keyInFolder_ = key;
  SetAddUserAuthKeyToServer(key);
}

void UserDuplicateSystem::CheckFolder() {
  if (!keyInFolder_.empty() && ReadFile(KeyFile()).value_or(keyInFolder_) != keyInFolder_)
    OnPlayedElsewhere();
}

bool UserDuplicateSystem::TakeFolder(const std::filesystem::path& storage, const std::string& player,
                                     const std::function<bool()>& change) {
  const std::filesystem::path file = KeyFile(storage, player);
  const std::optional<std::string> key = ReadFile(file);
  if (!WriteFileSafely(file, "nobody's")) return false;
  if (change()) return true;
  if (key) WriteFileSafely(file, *key);
  return false;
}

std::string UserDuplicateSystem::GetUserAuthKey() const {
  return GetData::Player()->PlayedRunList.back().RunKey;
}

void UserDuplicateSystem::SetAddUserAuthKeyToServer(std::string authKey) {
  if (PlayerId().empty()) return;
  WriteLogin(authKey, [this, authKey](const Answer<Accepted>& answer) {
    if (!answer.IsDone()) {
      CustomLog::DevelopWarning("no login watch: " + answer.error.Report);
      StartRoutine(RetryRegistration(*this, authKey));
      return;
    }
    DataManager::GetInstance().UserAuthKey = authKey;
    Firestore().Listen(CollectionName(), PlayerId(), [this](const DocumentSnapshot* snapshot) {
      OnCheckDuplicateAuthKey(snapshot ? &snapshot->Fields : nullptr);
    });
  });
}

void UserDuplicateSystem::OnCheckDuplicateAuthKey(const DocumentFields* fields) {
  const FieldValue* key = fields ? fields->Find("AuthKey") : nullptr;
  if (!key) return EndGame("Lang_Server_Down");
  // Ignore the change if this run is already ending.
  const AppSystem& app = RunData<AppSystem>();
  if (app.IsQuitting() || app.IsSavingAndQuitting() || givingWay_.IsRunning()) return;
  if (*key != FieldValue(DataManager::GetInstance().UserAuthKey)) {
    const bool isAsked = *key == FieldValue(std::string(kNobody)) && FlagIn(*fields, "ForceSave") == true;
    if (!isAsked || SaveLoadManager::GetInstance().IsSuperseded) return OnPlayedElsewhere();
    return GameRoutines().Start(givingWay_, SaveAndGiveWay());
  }

  const std::optional<bool> nicknameBan = FlagIn(*fields, "NicknameBan");
  if (nicknameBan)
    *nicknameBan ? UserNicknameBanSystem::OnCheckSetNicknameBan()
                 : UserNicknameBanSystem::OnCheckSetNicknameBanCancel();
  const bool isForced = FlagIn(*fields, "ForceSave").value_or(false);
  if (isForced || nicknameBan) RestartRoutine(forcedSave_, ForceSave(*fields, isForced));
}

void UserDuplicateSystem::OnPlayedElsewhere() {
  // Drop the texts that still wait to be written. They could overwrite newer documents when the game ends.
  SaveLoadManager::GetInstance().Documents().Forget();
  EndGame("Lang_User_Duplicate_System_Warning");
}

// Saves to the server, and removes the operator's flags only once the saves are accepted. Otherwise the
// operator's request would be lost if the game ended before that.
Routine UserDuplicateSystem::ForceSave(DocumentFields asked, bool isProgressAsked) {
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  ServerUserInfoSaveSystem& account = saver.ServerUserInfoSaveSys;
  ServerPlayerDataSaveSystem& player = saver.ServerPlayerDataSaveSys;
  account.Save();
  if (isProgressAsked) player.Save("ForceSave");
  co_await UntilOrTimeout([&] { return !account.IsRunning() && !player.IsRunning(); }, kLongestSave);
  if (account.IsComplete && (player.IsComplete || !isProgressAsked)) SetUserLoginInfoUpdateByForceSave(asked);
}

void UserDuplicateSystem::SetUserLoginInfoUpdateByForceSave(const DocumentFields& asked) {
  Firestore().RunTransaction(CollectionName(), PlayerId(), [asked](const DocumentSnapshot* login) {
    const bool isUnchanged = login && login->Fields == asked;
    return isUnchanged
               ? std::optional(DocumentFields{{"ForceSave", FieldValue()}, {"NicknameBan", FieldValue()}})
               : std::nullopt;
  });
}

}  // namespace Tessera
