// Taps through the start like a new player, up to the first fight, and saves a screenshot of it. This checks
// the finished program without anybody watching.
#pragma once

#include <QRgb>
#include <string>
#include <vector>

#include "engine/canvas/window/hand.h"

namespace Tessera {

class FirstVisit {
 public:
  FirstVisit(QQuickWindow& window, double longest, std::string picture)
      : window_(window), hand_(window), secondsLeft_(longest), picture_(std::move(picture)) {}

  // Call after each frame. Ends the program: with exit code 0 once the fight is painted, with 1 if this takes
  // too long or an error was logged.
  void Step(double seconds);

 private:
  // Taps a button that leads to the fight, and enters a name if asked for one. Returns false if no such
  // button can be tapped.
  bool Touch();
  bool IsFightDrawn();

  QQuickWindow& window_;
  Hand hand_;
  double secondsLeft_;
  double wait_ = 0;  // seconds until the next check
  std::string picture_;
  std::vector<QRgb> fight_;  // pixels of the fight at the last check
  int movingChecks_ = 0;     // checks in a row at which the fight had changed
};

}  // namespace Tessera
