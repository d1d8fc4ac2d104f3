// Ends the program, and counts how often the account has started it.
#pragma once

#include <string_view>

#include "engine/routine.h"

namespace Tessera {

class AppSystem {
 public:
  // Versions are compared as decimal numbers: 1.10 equals 1.1, so 1.9 is newer.
  static constexpr std::string_view kVersion = "1.00";

  // Ends the program after this frame, without saving.
  void OnGameQuit();
  // Saves on this device, then on the server, and ends the program. A server that doesn't answer delays the
  // end by about ten seconds at most.
  void OnGameSaveAndQuit();
  // Like OnGameSaveAndQuit, for a player who wants to continue on another device: if the server can't be
  // reached, asks him whether to try again.
  void OnServerSaveAndQuit();
  // Ends the program when its window is closed. Saves first if play has begun.
  void OnWindowClosed();
  // True after OnGameQuit. Nothing new should start then.
  bool IsQuitting() const { return isQuitting_; }

  // True while the last saves run, after which the program ends.
  bool IsSavingAndQuitting() const { return savingAndQuitting_.IsRunning(); }

  // Call once at the end of each start.
  void OnAppStartCountPlus();
  // True during the account's first start, until OnAppStartCountPlus is called.
  bool IsFirstInstall() const;

 private:
  void SaveAndQuit(std::string_view reason, bool mustReachServer);

  bool isQuitting_ = false;
  RoutineHandle savingAndQuitting_;
};

}  // namespace Tessera
