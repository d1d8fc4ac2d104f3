#include "account/documents/client_save.h"

#include "account/documents/copy_history.h"
#include "account/documents/get_data.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "account/user_manager.h"
#include "core/managers/data_manager.h"
#include "core/managers/get_data_real_time.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {

// The account's document as it was when its version was last raised.
struct CountedUserInfo {
  std::string json;
};

// Raises the version, unless the document is the same as at this run's last save. Otherwise a device that
// merely saves at every pause would look newer than one with real changes.
void CountSave(UserInfoData& userInfo) {
  std::string& counted = RunData<CountedUserInfo>().json;
  if (ToJson(userInfo) == counted) return;
  ++userInfo.Version;
  counted = ToJson(userInfo);
}

// Updates the document's version and returns the document's text. Returns "" if there is no document or
// nothing may be saved any more.
template <class Document>
std::string TakeText(Document* document) {
  UserManager::GetInstance().DuplicateSys.CheckFolder();
  if (!document || SaveLoadManager::GetInstance().IsSuperseded) return {};
  CountSave(*document);
  return ToJson(*document);
}

void Sync(const std::string& name, std::string& text) {
  if (text.empty()) return;
  DocumentStore& documents = SaveLoadManager::GetInstance().Documents();
  // If another account has been opened on this device in the meantime, this document was renamed to `kept`,
  // and the file `name` belongs to the other account.
  const std::string kept = DocumentStore::KeptName(name, GetData::UserInfo()->PlayfabId);
  documents.Write(documents.IsThere(kept) ? kept : name, std::exchange(text, {}));
}

}  // namespace

void ClientSaveSystem::OnInitScene() {
  isPlaying_ = true;
}

void ClientSaveSystem::OnUserInfoSave() {
  if (isPlaying_) userInfoText_ = TakeText(GetData::UserInfo());
}

void ClientSaveSystem::OnUserInfoSync() {
  Sync(ServerCallNameSystem::GetUserInfoClientFileName(), userInfoText_);
}

void ClientSaveSystem::OnPlayDataSave() {
  if (isPlaying_) playDataText_ = TakeText(GetData::Player());
}

void ClientSaveSystem::OnPlayDataSync() {
  Sync(ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo),
       playDataText_);
}

void ClientSaveSystem::OnPlayDataSaveNow() {
  OnPlayDataSave();
  OnPlayDataSync();
}

void ClientSaveSystem::OnUserInfoFirstSave() {
  userInfoText_ = TakeText(GetData::UserInfo());
  OnUserInfoSync();
}

void ClientSaveSystem::OnSetNeedSaveUserInfo() {
  RunData<GetDataRealTime>().IsNeedSaveUserInfo = true;
  SaveLoadManager::GetInstance().ClientAutoSaveSys.OnSaveSoon();
}
void ClientSaveSystem::OnSetNeedSaveUserInfoComplete() {
  RunData<GetDataRealTime>().IsNeedSaveUserInfo = false;
}

}  // namespace Tessera
