// Goes through the start as a new player does, touching what is shown, up to the first fight. So the finished
// program can be checked where nobody looks on.
#pragma once

#include <QImage>
#include <string>

#include "engine/canvas/window/hand.h"

namespace Tessera {

class FirstVisit {
 public:
  // If a file is named, the visit ends only once the fight is drawn, and leaves a picture of it there.
  FirstVisit(QQuickWindow& window, double longest, std::string picture)
      : window_(window), hand_(window), secondsLeft_(longest), picture_(std::move(picture)) {}

  // After each frame. Ends the program: well once monsters fall, badly when that takes too long or an error
  // was told.
  void Step(double seconds);

 private:
  bool IsFightDrawn();
  // Touches what leads on. False if there is nothing.
  bool Touch();

  QQuickWindow& window_;
  Hand hand_;
  double secondsLeft_;
  double wait_ = 0;  // between two looks
  QPointF place_;    // of the button that is touched next
  std::string picture_;
  QImage fight_;       // as it was seen last
  int looksLeft_ = 4;  // for figures to show themselves
};

}  // namespace Tessera
