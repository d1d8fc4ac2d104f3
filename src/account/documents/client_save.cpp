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

// The account's document as it was last counted.
struct CountedUserInfo {
  std::string json;
};

// Only changes count. A device that saved the same again and again, at each pause for instance, would seem
// ahead of what another one has changed.
void CountSave(UserInfoData& userInfo) {
  std::string& counted = RunData<CountedUserInfo>().json;
  if (ToJson(userInfo) == counted) return;
  ++userInfo.Version;
  counted = ToJson(userInfo);
}

// Counts the save and takes the document's text; empty when there is nothing to save.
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
  // Another account that has begun here since has moved the document aside, and has its own in the place.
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
