// Loads and saves the player's documents, on this device and on the server.
#pragma once

#include <memory>

#include "account/documents/auto_save.h"
#include "account/documents/client_load.h"
#include "account/documents/client_save.h"
#include "account/documents/document_store.h"
#include "account/documents/reconciliation.h"
#include "account/documents/server_copies.h"
#include "core/managers/singleton.h"

namespace Tessera {

class SaveLoadManager : public Singleton<SaveLoadManager> {
 public:
  SaveLoadManager();
  ~SaveLoadManager();

  // True once another run has taken over the account or the operator has ended the game. No new save begins
  // then, neither on this device nor on the server.
  bool IsSuperseded = false;

  ClientUserInfoLoadSystem ClientUserInfoLoadSys;
  ClientPlayerDataLoadSystem ClientPlayerDataLoadSys;
  ServerUserInfoLoadSystem ServerUserInfoLoadSys;
  ServerPlayerDataLoadSystem ServerPlayerDataLoadSys;
  CompareServerClientUserInfoSystem CompareServerClientUserInfoSys;
  CompareServerClientPlayerDataSystem CompareServerClientPlayerDataSys;
  ClientSaveSystem ClientSaveSys;
  ClientAutoSaveSystem ClientAutoSaveSys;
  ServerUserInfoSaveSystem ServerUserInfoSaveSys;
  ServerPlayerDataSaveSystem ServerPlayerDataSaveSys;

  // The documents on this device.
  DocumentStore& Documents() { return *documents_; }

 private:
  std::unique_ptr<DocumentStore> documents_;
};

}  // namespace Tessera
