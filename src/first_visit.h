// Goes through the start as a new player does, touching what is shown, up to the first fight, and leaves a
// picture of it. So the finished program can be checked where nobody looks on.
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

  // After each frame. Ends the program: well once the fight is drawn, badly when that takes too long or an
  // error was told.
  void Step(double seconds);

 private:
  // Touches what leads on. False if there is nothing.
  bool Touch();
  bool IsFightDrawn();

  QQuickWindow& window_;
  Hand hand_;
  double secondsLeft_;
  double wait_ = 0;  // between two looks
  std::string picture_;
  std::vector<QRgb> fight_;  // as it was seen last
  int looksMoved_ = 0;       // one after the other, in which it had changed
};

}  // namespace Tessera
