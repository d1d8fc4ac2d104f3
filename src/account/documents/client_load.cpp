#include "account/documents/client_load.h"

#include <algorithm>

#include "account/documents/copy_history.h"
#include "account/documents/document_repair.h"
#include "account/documents/player_documents.h"
#include "account/save_load_manager.h"
#include "account/server_names.h"
#include "core/data/custom_log.h"
#include "core/managers/data_manager.h"
#include "engine/log.h"
#include "engine/run_data.h"
#include "services/server_records.h"

namespace Tessera {

namespace {

constexpr size_t kLargeDocument = 1000;  // kB

const std::string& SignedInAccount() {
  return RunData<PlayfabContainer>().LoginResultUse.PlayFabId;
}

// Reads the document of the signed-in account. Returns nullptr if there is no readable one.
template <class Document>
std::unique_ptr<Document> ReadDocument(const std::string& name) {
  DocumentStore& documents = SaveLoadManager::GetInstance().Documents();
  auto document = std::make_unique<Document>();
  const auto read = [&] {
    const DocumentStore::Reading reading = documents.Read(name, *document);
    for (const std::string& fault : reading.faults) CustomLog::ErrorStop(fault);
    if (!std::is_same_v<Document, PlayerData> || !reading.isFound) return reading.isFound;
    const std::string size = std::to_string(reading.bytes / 1024) + "kb";
    LogInfo("PlayData Size : " + size);
    if (reading.bytes / 1024 > kLargeDocument) CustomLog::ErrorStop("Save File Size Over : " + size);
    return true;
  };
  const std::string kept = DocumentStore::KeptName(name, SignedInAccount());
  if (read()) {
    if (document->PlayfabId == SignedInAccount()) {
      documents.Rename(kept, kept + ".former");  // otherwise saves would go to this older copy
      return document;
    }
    documents.Rename(name, DocumentStore::KeptName(name, document->PlayfabId));
  }
  return documents.Rename(kept, name) && read() ? std::move(document) : nullptr;
}

}  // namespace

// --- The account

std::unique_ptr<UserInfoData> ClientUserInfoLoadSystem::Load() {
  auto userInfo = ReadDocument<UserInfoData>(ServerCallNameSystem::GetUserInfoClientFileName());
  IsNew = !userInfo;
  if (IsNew) userInfo = Create();
  CheckServerListData(*userInfo);
  return userInfo;
}

std::unique_ptr<UserInfoData> ClientUserInfoLoadSystem::Create() {
  auto userInfo = std::make_unique<UserInfoData>();
  userInfo->PlayfabId = SignedInAccount();
  CheckServerListData(*userInfo);
  return userInfo;
}

void ClientUserInfoLoadSystem::CheckServerListData(UserInfoData& userInfo) {
  const int serverNo = DataManager::GetInstance().UseServerNo;
  std::vector<PlayerServerInfoData>& played = userInfo.PlayerServerInfoList;
  if (std::ranges::none_of(played, [=](const auto& server) { return server.ServerNo == serverNo; }))
    played.push_back({serverNo, 1});
}

// --- The player on a game server

std::unique_ptr<PlayerData> ClientPlayerDataLoadSystem::Load() {
  auto player = ReadDocument<PlayerData>(
      ServerCallNameSystem::GetPlayerDataClientFileName(DataManager::GetInstance().UseServerNo));
  IsNew = !player;
  if (IsNew) return Create();
  NameFirstRun(*player);
  OnCheckUpdateData(*player);
  return player;
}

std::unique_ptr<PlayerData> ClientPlayerDataLoadSystem::Create() {
  LogInfo("the player's document is created");
  auto player = std::make_unique<PlayerData>();
  player->PlayfabId = SignedInAccount();
  OnCheckUpdateData(*player);
  return player;
}

void ClientPlayerDataLoadSystem::OnCheckUpdateData(PlayerData& player) {
  RepairPlayerData(player, Tables(), DataManager::GetInstance().UseServerNo);
}

bool ClientPlayerDataLoadSystem::IsReady() {
  return Tables().isWhole;
}

const DocumentTables& ClientPlayerDataLoadSystem::Tables() {
  if (!tables_) tables_ = DocumentTables::Load();
  return *tables_;
}

}  // namespace Tessera
