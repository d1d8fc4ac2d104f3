// Reads the documents saved on this device, or creates new ones. A document of another account isn't
// overwritten: it is renamed, and found again when that account signs in.
#pragma once

#include <memory>
#include <optional>

#include "account/documents/document_repair.h"

namespace Tessera {

struct PlayerData;
struct UserInfoData;

class ClientUserInfoLoadSystem {
 public:
  std::unique_ptr<UserInfoData> Load();
  bool IsNew = false;  // the last Load had to create the document
  std::unique_ptr<UserInfoData> Create();
  // Adds the current game server (DataManager::UseServerNo) to the played servers, if it is missing.
  void CheckServerListData(UserInfoData& userInfo);
};

class ClientPlayerDataLoadSystem {
 public:
  std::unique_ptr<PlayerData> Load();
  bool IsNew = false;  // the last Load had to create the document
  std::unique_ptr<PlayerData> Create();
  // Adapts the document to the game's current tables.
  void OnCheckUpdateData(PlayerData& player);
  // Whether all tables that the repair needs could be read. If not, no document may be loaded or changed.
  bool IsReady();

 private:
  const DocumentTables& Tables();
  std::optional<DocumentTables> tables_;
};

}  // namespace Tessera
