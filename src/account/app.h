// The application as a whole: counting its starts and ending it.
#pragma once

#include <string_view>

#include "engine/routine.h"

namespace Tessera {

class AppSystem {
 public:
  // Compared as a number: 1.9 is newer than 1.10.
  static constexpr std::string_view kVersion = "1.00";

  // Ends the program at once, without saving.
  void OnGameQuit();
  // Saves here and on the server and ends the program. The documents are safe on this device before anything
  // outside is asked, and a server that doesn't answer holds the end up for a few seconds only.
  void OnGameSaveAndQuit();
  // The same for a player who goes on elsewhere: without the server's answer it asks whether to try again.
  void OnServerSaveAndQuit();
  // As the player expects of a window: progress is saved once there is any.
  void OnWindowClosed();
  // The program is ending: nothing new needs to begin.
  bool IsQuitting() const { return isQuitting_; }

  // ... and so it is while the last saves are on their way.
  bool IsSavingAndQuitting() const { return savingAndQuitting_.IsRunning(); }

  // Once at the end of each start.
  void OnAppStartCountPlus();
  // True throughout the account's first start.
  bool IsFirstInstall() const;

 private:
  void SaveAndQuit(std::string_view reason, bool mustReachServer);

  bool isQuitting_ = false;
  RoutineHandle savingAndQuitting_;
};

}  // namespace Tessera
