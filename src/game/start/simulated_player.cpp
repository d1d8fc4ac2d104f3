#include "game/start/simulated_player.h"

#include "account/signin/login_screen.h"
#include "account/title/server_select.h"
#include "account/title/title_news.h"
#include "core/managers/data_manager.h"
#include "core/screens/ui_manager.h"
#include "engine/run_data.h"
#include "engine/scene.h"
#include "services/server_records.h"
#include "social/nickname_screen.h"

namespace Tessera {

namespace {

template <class Screen, class Enum>
void Tap(Screen* screen, Enum button) {
  if (screen && screen->IsOpenUI()) screen->ButtonUIDic[button].Tap();
}

void EnterName(NicknameChangeUIManager& window) {
  if (!window.IsOpenUI()) return;
  const std::string& id = RunData<PlayfabContainer>().LoginResultUse.PlayFabId;
  window.NicknameInputField->Set("Hero" + id.substr(0, 8));
  Tap(&window, NicknameChangeUIManager::ButtonEnum::Enter_Button);
}

}  // namespace

void TapThroughStart() {
  if (!DataManager::GetInstance().IsDoneManagerInit) return;
  Tap(FindScreen<LoginUIManager>(), LoginUIManager::ButtonEnum::Google_Login_Button);
  Tap(FindScreen<NewsPopupUIManager>(), NewsPopupUIManager::ButtonEnum::Accept_Button);
  EnterName(Screen<NicknameChangeUIManager>());
  Tap(GameScene().FindComponent<ServerSelectUIManager>(), ServerSelectUIManager::ButtonEnum::Button_Start);
  if (auto* terms = GameScene().FindComponent<TermsAgreeUIManager>(); terms && terms->IsOpenUI()) {
    using Button = TermsAgreeUIManager::ButtonEnum;
    for (Button button : {Button::Use_Agree_Button, Button::Private_Agree_Button, Button::Accept_Button})
      Tap(terms, button);
  }
}

}  // namespace Tessera
