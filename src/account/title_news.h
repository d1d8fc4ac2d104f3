// The news that the player sees before play.
#pragma once

namespace Tessera {

// Loads DataManager::NewsList. The game goes on without news when that fails.
class ServerTitleNewsSystem {
 public:
  void OnLoadWaitNews();
  bool IsComplete = false;
};

}  // namespace Tessera
