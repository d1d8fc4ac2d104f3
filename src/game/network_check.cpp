#include "game/network_check.h"

#include "account/app.h"
#include "account/save_load_manager.h"
#include "core/screens/alert.h"
#include "core/text/get_word.h"
#include "engine/clock.h"
#include "engine/run_data.h"

namespace Tessera {

namespace {
constexpr int kErrorsBeforeTheEnd = 3;
}

void NetworkCheckSystem::OnCheckNetworkConnectedAndStop(bool isStart) {
  if (isStart) netErrorCount_ = kErrorsBeforeTheEnd - 1;
  if (IsNetworkConnected()) {
    netErrorCount_ = 0;
    return;
  }
  constexpr std::string_view kText = "Lang_Server_Network_Check_System_Not_Reachable_Description";
  if (netErrorCount_ >= kErrorsBeforeTheEnd) {
    GameClock().Stop("network");
    SaveLoadManager::GetInstance().ClientAutoSaveSys.OnManualSave();
    Alert::NoticePopup::OpenFatal(
        GetWord::Key("Lang_Server_Network_Check_System_Not_Reachable_Title"),
        {GetWord::Key(kText), {Speaker::Bix}}, [] { RunData<AppSystem>().OnGameQuit(); },
        GetWord::Key("Lang_Default_UI_Enter_Button"));
  }
  Alert::FlowNotice::Key(kText);
  ++netErrorCount_;
}

}  // namespace Tessera
