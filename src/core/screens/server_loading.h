// The loading screen. It covers the game while something runs that the player mustn't disturb, such as a
// server request: taps, held buttons and the back key do nothing. Messages that open later appear above it.
// It is invisible at first, so that it doesn't flash up before a quick answer.
#pragma once

#include <string_view>

#include "engine/canvas/ui_base.h"
#include "engine/routine.h"

namespace Tessera {

class ServerLoadingUIManager : public UIBase {
 public:
  static constexpr std::string_view kLayout = "ServerLoadingUI";
  WIDGETS(TextEnum, Set_Loading_Text)
  WIDGETS(ImageEnum, Set_Loading_Icon)
  WIDGETS(WindowEnum, Window_Loading)

  void OnInit() {}
  void OnOpenUI(std::string_view message);
  void OnCloseUI();
  void OnUpdate(double) override;  // fades the screen in and turns its icon

 private:
  void OnBackKey() {}

  int angle_ = 0;
  int frames_ = 0;  // since the screen opened
};

// Runs a routine that waits for the server, behind the loading screen. Stop() ends the routine and closes the
// loading screen. Call it at the end of the routine, and when the screen that started the routine closes.
//
//   waiting_.Start(Enter(), *this);
class ServerWait {
 public:
  void Start(Routine routine, const Tracked& owner, std::string_view textKey = "Lang_Default_Server_Loading");
  void Stop();
  bool IsRunning() const { return handle_.IsRunning(); }
  static bool IsAnyRunning();

 private:
  RoutineHandle handle_;
};

}  // namespace Tessera
