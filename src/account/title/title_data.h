// What the back end tells every game before play: its servers, the versions that may play and whether the
// game is open at all.
#pragma once

namespace Tessera {

// Loads ServerInfoContainer.
class ServerInfoLoadSystem {
 public:
  void OnLoadServerInfo();
  // Both false while the request runs; exactly one is true at its end.
  bool IsComplete = false;
  bool IsFailed = false;
};

// Loads DataManager::NewsList. The game goes on with the list it has when that fails.
class ServerTitleNewsSystem {
 public:
  void OnLoadWaitNews();
  bool IsComplete = false;
};

// Lets the game be played while it is open; else a notice ends it and IsComplete stays false.
class GameConnectionSystem {
 public:
  void OnWaitConnectionCheck();
  bool IsComplete = false;
};

// Lets a new enough version be played; else a notice leads to the store and IsComplete stays false.
class MarketVersionSystem {
 public:
  void OnWaitMarketVersionCheck();
  bool IsComplete = false;
};

namespace ServerMarketMoveSystem {
// Opens the game's page in the store and ends the game.
void OnGoToMarket();
}  // namespace ServerMarketMoveSystem

namespace ServerAppleReviewVersionSystem {
// Skips the tutorial in the version that the store is reviewing.
void OnCheckSetReviewVersionTutorialOff();
}  // namespace ServerAppleReviewVersionSystem

}  // namespace Tessera
