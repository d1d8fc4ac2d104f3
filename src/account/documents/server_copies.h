// The documents' copies on the back end. Loading tells "none stored" from "couldn't be asked". Saves of one
// document go out one at a time with its newest state, and every one ends: accepted or failed. What is sent
// is saved on this device first, as a version of its own: so equal versions have equal content, and nothing
// that the server knows is missing here after a crash. Progress never replaces what another device has saved
// since: the game ends, and its next start asks the player.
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

  // Both false while the request runs; exactly one is true at its end.
  bool IsComplete = false;
  bool IsFailed = false;
  // Absent when nothing is stored.
  std::unique_ptr<Document> Result;
  // What is stored can't be read; it was put aside on this device.
  bool IsUnreadable = false;

 private:
  int requests_ = 0;
};

using ServerUserInfoLoadSystem = ServerDocumentLoad<UserInfoData>;
using ServerPlayerDataLoadSystem = ServerDocumentLoad<PlayerData>;

// --- Saving

class ServerDocumentSave {
 public:
  // Everything asked for so far was accepted.
  bool IsComplete = false;
  // A save is on its way or waits its turn. Afterwards IsComplete tells how the last one ended.
  bool IsRunning() const { return saving_.IsRunning(); }

 protected:
  // Saves the document here and returns what it sends; runs when its turn comes. Nothing when there is no
  // document.
  struct Copy {
    std::string key, json;
    bool isPublic = false;
    std::function<bool(const std::string& stored)> mayReplace = {};  // without it, whatever is there
  };
  virtual std::optional<Copy> Take() = 0;
  virtual void OnAccepted(const std::vector<std::string>&) {}  // with the reasons
  virtual void OnFailed() = 0;                                 // sees to it that the save is tried again
  ~ServerDocumentSave() = default;

  void Request(std::string_view reason);

 private:
  Routine SendAll();
  RoutineHandle saving_;
  std::vector<std::string> reasons_;  // of the saves that wait their turn
  bool isFailing_ = false;            // and the player knows it
};

class ServerUserInfoSaveSystem : public ServerDocumentSave {
 public:
  void Save() { Request(""); }

 private:
  std::optional<Copy> Take() override;
  void OnFailed() override;
};

class ServerPlayerDataSaveSystem : public ServerDocumentSave {
 public:
  // The reason goes into the player's event log. "Auto30MSave" is the only one that does nothing within five
  // minutes after an accepted save, unless one is overdue.
  void Save(std::string_view saveType);
  // This device holds play that the server should have had before: it is sent within a minute.
  bool IsOverdue = false;

 private:
  std::optional<Copy> Take() override;
  void OnAccepted(const std::vector<std::string>& reasons) override;
  void OnFailed() override { IsOverdue = true; }
  DateTime lastSaveDateTime_;  // device clock
};

}  // namespace Tessera
