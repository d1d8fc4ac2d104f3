// Notices a lost network. A short break only shows a line of text; a long one stops the game.
#pragma once

#include <functional>

namespace Tessera {

class NetworkCheckSystem {
 public:
  // Whether the device reaches any network. Only tests set it: the services run on this machine, so the game
  // always reaches them.
  std::function<bool()> IsReachable;
  bool IsNetworkConnected() const { return !IsReachable || IsReachable(); }
  // Asked at the start and at every pass of the ticker. During play the fourth failure in a row ends the game
  // with a notice; the start only tells and waits.
  void OnCheckNetworkConnectedAndStop(bool isStart);

 private:
  int netErrorCount_ = 0;  // in a row
};

}  // namespace Tessera
