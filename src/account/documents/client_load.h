// Reads the documents kept on this device, or makes new ones. A document of another account is kept for its
// return and never overwritten.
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
  bool IsNew = false;  // the last Load found none here
  std::unique_ptr<UserInfoData> Create();
  // Makes sure that the list of played servers holds the chosen one.
  void CheckServerListData(UserInfoData& userInfo);
};

class ClientPlayerDataLoadSystem {
 public:
  std::unique_ptr<PlayerData> Load();
  bool IsNew = false;  // the last Load found none here
  std::unique_ptr<PlayerData> Create();
  // Repairs the document for the game's present tables.
  void OnCheckUpdateData(PlayerData& player);
  // Whether all tables that the repair needs are there. Without them no document may be touched.
  bool IsReady();

 private:
  const DocumentTables& Tables();
  std::optional<DocumentTables> tables_;
};

}  // namespace Tessera
