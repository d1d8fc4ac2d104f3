#include "account/signin/duplicate_login.h"

#include "account/app.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "account/signin/account_records.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/run_data.h"
#include "services/server_records.h"

namespace Tessera {

namespace {

constexpr double kLongestSave = 60;

std::string CollectionName() {
  const bool isApple = DataManager::GetInstance().CurrentMarket == BuildMarketEnum::AppStore;
  return std::string(
      EnumName(isApple ? FirestoreCollectionEnum::UserLoginApple : FirestoreCollectionEnum::UserLogin));
}
const std::string& PlayerId() {
  return RunData<PlayfabContainer>().LoginResultUse.PlayFabId;
}

void WriteLogin(const std::string& authKey, OnAnswer<Accepted> done = {}) {
  Firestore().Write(
      CollectionName(), PlayerId(),
      {{"AuthKey", authKey}, {"EntityID", PlayerId()}, {"AppVersion", std::string(AppSystem::kVersion)}},
      std::move(done));
}

// Nothing is saved from here on: what the other run saves must stay.
void EndGame(std::string_view textKey) {
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  if (saver.IsSuperseded) return;
  saver.IsSuperseded = true;
  saver.ClientAutoSaveSys.OnStopAutoSave();
  GameClock().Stop("superseded");
  Alert::NoticePopup::OpenFatal(
      GetWord::Key("Lang_Default_Notice"), GetWord::Key(textKey), [] { RunData<AppSystem>().OnGameQuit(); },
      GetWord::Key("Lang_User_Duplicate_System_Game_Exit"));
}

// The operator's switch in the document; nothing when it isn't set.
std::optional<bool> SwitchIn(const DocumentFields& fields, std::string_view name) {
  const FieldValue* value = fields.Find(name);
  if (!value) return std::nullopt;
  if (const bool* isOn = std::get_if<bool>(value)) return *isOn;
  CustomLog::ErrorStop("login document: " + std::string(name) + " is no switch");
  return std::nullopt;
}

}  // namespace

void UserDuplicateSystem::OnStartDuplicateListener() {
  SetAddUserAuthKeyToServer(GetUserAuthKey());
}

std::string UserDuplicateSystem::GetUserAuthKey() const {
  return RandomLetters(10);
}

void UserDuplicateSystem::SetAddUserAuthKeyToServer(std::string authKey) {
  if (PlayerId().empty()) return;
  WriteLogin(authKey, [this, authKey](const Answer<Accepted>& answer) {
    if (!answer.IsDone()) return CustomLog::DevelopWarning("no login watch: " + answer.error.Report);
    DataManager::GetInstance().UserAuthKey = authKey;
    Firestore().Listen(CollectionName(), PlayerId(), [this](const DocumentSnapshot* snapshot) {
      OnCheckDuplicateAuthKey(snapshot ? &snapshot->Fields : nullptr);
    });
  });
}

void UserDuplicateSystem::OnCheckDuplicateAuthKey(const DocumentFields* fields) {
  if (!fields) return EndGame("Lang_Server_Down");
  const FieldValue* key = fields->Find("AuthKey");
  if (key && *key != FieldValue(DataManager::GetInstance().UserAuthKey)) return OnPlayedElsewhere();

  const std::optional<bool> nicknameBan = SwitchIn(*fields, "NicknameBan");
  if (nicknameBan)
    *nicknameBan ? UserNicknameBanSystem::OnCheckSetNicknameBan()
                 : UserNicknameBanSystem::OnCheckSetNicknameBanCancel();
  if (SwitchIn(*fields, "ForceSave").value_or(false)) {
    if (!forcedSave_.IsRunning()) GameRoutines().Start(forcedSave_, ForceSave());
  } else if (nicknameBan) {
    SetUserLoginInfoUpdateByForceSave();
  }
}

void UserDuplicateSystem::OnPlayedElsewhere() {
  EndGame("Lang_User_Duplicate_System_Warning");
}

// The request stays in the document until both saves were accepted.
Routine UserDuplicateSystem::ForceSave() {
  SaveLoadManager& saver = SaveLoadManager::GetInstance();
  ServerUserInfoSaveSystem& account = saver.ServerUserInfoSaveSys;
  ServerPlayerDataSaveSystem& player = saver.ServerPlayerDataSaveSys;
  account.Save();
  player.Save("ForceSave");
  co_await UntilOrTimeout([&] { return !account.IsRunning() && !player.IsRunning(); }, kLongestSave);
  if (account.IsComplete && player.IsComplete) SetUserLoginInfoUpdateByForceSave();
}

// A run that has taken over meanwhile keeps its key.
void UserDuplicateSystem::SetUserLoginInfoUpdateByForceSave() {
  Firestore().Read(CollectionName(), PlayerId(), [](const Answer<DocumentSnapshot>& answer) {
    const std::string& ownKey = DataManager::GetInstance().UserAuthKey;
    const FieldValue* key = answer.IsDone() ? answer.value.Fields.Find("AuthKey") : nullptr;
    if (key && *key == FieldValue(ownKey)) WriteLogin(ownKey);
  });
}

}  // namespace Tessera
