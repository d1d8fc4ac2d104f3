// Covers the game while it waits for an answer that the player must not get in the way of: taps, held buttons
// and the back key rest. Only messages that open later lie above. A quick answer is there before the text is
// seen.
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
  void OnUpdate(double) override;  // turns the icon

 private:
  void OnBackKey() {}

  int angle_ = 0;
  int frames_ = 0;  // since it opened
};

// A routine that waits for the server under that cover. Whoever closes its screen stops it:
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
