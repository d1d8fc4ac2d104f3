// The start of the game: sign-in, the account, the choice of a game server and the player's progress. Then
// the play scene opens.
#pragma once

#include "core/managers/data_manager.h"
#include "engine/routine.h"
#include "game/start/loading_screen.h"

namespace Tessera {

class StartScene : public Component {
 public:
  explicit StartScene(BuildMarketEnum market) : market_(market) {}
  void OnStart() override;

 private:
  Routine Run();
  Routine InitManagers();
  Routine SignIn();
  Routine AgreeToTerms();
  Routine NameAccount();
  Routine ChooseServer();
  void FinishStart();

  BuildMarketEnum market_;
  LoadingUIManager* loading_ = nullptr;
};

}  // namespace Tessera
