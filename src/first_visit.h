// Goes through the start as a new player does, touching what is shown, up to the first fight. So the finished
// program can be checked where nobody looks on.
#pragma once

#include "engine/canvas/window/hand.h"

namespace Tessera {

class FirstVisit {
 public:
  FirstVisit(QQuickWindow& window, double longest) : hand_(window), secondsLeft_(longest) {}

  // After each frame. Ends the program: well once monsters fall, badly when that takes too long or an error
  // was told.
  void Step(double seconds);

 private:
  Hand hand_;
  double secondsLeft_;
  double wait_ = 0;  // between two touches
};

}  // namespace Tessera
