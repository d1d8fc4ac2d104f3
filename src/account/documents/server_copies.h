// Loads and saves the server's copies of the documents. Loading distinguishes "nothing stored" from "no
// answer". Saves of a document are sent one at a time. A save without an answer fails after a time-out.
//
// A document is saved on this device before it is sent. So after a crash, this device has everything that it
// has sent, unless its disk was full or too slow. Progress that another device has saved in the meantime
// isn't overwritten: the game ends, and the next start decides which copy is used (reconciliation.h).
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/date_time.h"
#include "engine/routine.h"

namespace Tessera {

struct PlayerData;
struct UserInfoData;

// --- Loading

template <class Document>
class ServerDocumentLoad {
 public:
  void LoadRequest();

  // Both are false while the request runs. Exactly one is true once it has ended.
  bool IsComplete = false;
  bool IsFailed = false;
  // Null if the request has failed, nothing is stored or the copy can't be read.
  std::unique_ptr<Document> Result;
  // True if the stored copy can't be read. That copy is then backed up on this device.
  bool IsUnreadable = false;

 private:
  int requests_ = 0;
};

using ServerUserInfoLoadSystem = ServerDocumentLoad<UserInfoData>;
using ServerPlayerDataLoadSystem = ServerDocumentLoad<PlayerData>;

// --- Saving

class ServerDocumentSave {
 public:
  // Whether the server has accepted the last requested save.
  bool IsComplete = false;
  // Whether saves are being sent. Afterwards, IsComplete shows whether the last one was accepted.
  bool IsRunning() const { return saving_.IsRunning(); }

 protected:
  struct Copy {
    std::string key, json;
    bool isPublic = false;
    // Whether the stored copy may be replaced. If empty, it always may.
    std::function<bool(const std::string& stored)> mayReplace = {};
  };
  // Saves the document on this device and returns the copy to send, or nullopt if there is no document.
  // Called when it is this save's turn.
  virtual std::optional<Copy> PrepareCopy() = 0;
  virtual void OnAccepted(const std::vector<std::string>&) {}  // gets the reasons of the accepted saves
  virtual void OnFailed() = 0;                                 // must make sure that the save is retried
  ~ServerDocumentSave() = default;

  void Request(std::string_view reason);

 private:
  Routine SendAll();
  RoutineHandle saving_;
  std::vector<std::string> reasons_;  // of the saves that wait their turn
  bool isFailing_ = false;            // the last save failed, and the player was notified
};

class ServerUserInfoSaveSystem : public ServerDocumentSave {
 public:
  void Save() { Request(""); }

 private:
  std::optional<Copy> PrepareCopy() override;
  void OnFailed() override;
};

class ServerPlayerDataSaveSystem : public ServerDocumentSave {
 public:
  // `saveType` is the reason that the player's event log records. "Auto30MSave" does nothing within five
  // minutes after an accepted save, unless a save is overdue. Other reasons have no such limit.
  void Save(std::string_view saveType);
  // Whether the server lacks progress that it should already have. The next automatic save then sends it.
  bool IsOverdue = false;

 private:
  std::optional<Copy> PrepareCopy() override;
  void OnAccepted(const std::vector<std::string>& reasons) override;
  void OnFailed() override { IsOverdue = true; }
  DateTime lastSaveDateTime_;  // device clock
};

}  // namespace Tessera
