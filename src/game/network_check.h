// Detects a lost network connection. A short loss only shows a line of text; a long one stops the game.
#pragma once

#include <functional>

namespace Tessera {

class NetworkCheckSystem {
 public:
  // Whether the device has a network connection. Only tests set this function: the services run on this
  // machine, so the game can always reach them.
  std::function<bool()> IsReachable;
  bool IsNetworkConnected() const { return !IsReachable || IsReachable(); }
  // Called at the start and at every pass of the ticker. During play, several failures in a row end the game
  // with a notice. At the start, the player is only notified, and the caller waits for the connection.
  void OnCheckNetworkConnectedAndStop(bool isStart);

 private:
  int netErrorCount_ = 0;  // failures in a row
};

}  // namespace Tessera
