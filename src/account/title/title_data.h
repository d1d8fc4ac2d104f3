// Data that the back end sends to every player before play: the game servers, the oldest version that may
// play, whether the game is open to players, and the news.
#pragma once

namespace Tessera {

// Loads ServerInfoContainer.
class ServerInfoLoadSystem {
 public:
  void OnLoadServerInfo();
  // Both are false while the request runs. Exactly one is true once it has ended.
  bool IsComplete = false;
  bool IsFailed = false;
};

// Loads DataManager::NewsList. If this fails, the previous list stays.
class ServerTitleNewsSystem {
 public:
  void OnLoadWaitNews();
  bool IsComplete = false;
};

// Checks whether the game is open to players. If the operator has closed it, a notice ends the program and
// IsComplete stays false.
class GameConnectionSystem {
 public:
  void OnWaitConnectionCheck();
  bool IsComplete = false;
};

// Checks whether this version is new enough. If not, a notice leads to the store and IsComplete stays false.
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
// Skips the tutorial in the version that the App Store is reviewing.
void OnCheckSetReviewVersionTutorialOff();
}  // namespace ServerAppleReviewVersionSystem

}  // namespace Tessera
