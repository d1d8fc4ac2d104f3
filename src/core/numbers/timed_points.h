// Points that are spent one at a time and come back with time, up to a limit: calls for helpers, turns of the
// wheel. Uses the server's clock, and changes the saved fields directly.
//
//   TimedPoints points{saved.HelperPoint, saved.HelperLastPointSetDateTime, 6, 1800};
//   points.Charge();
//   if (points.Take()) ...
#pragma once

#include "engine/date_time.h"

namespace Tessera {

struct TimedPoints {
  int& held;
  DateTime& since;  // start of the current period; not set for a new player
  int most = 0;
  double period = 0;  // seconds until a point comes back
  int first = 1;      // points that a new player starts with

  bool IsFull() const { return held >= most; }
  // Adds the points that have come back, or a new player's first points. Returns whether there were any. Time
  // that has already passed towards the next point isn't lost.
  bool Charge();
  // Spends a point. Returns false if there is none. If the points were full, a new period begins now.
  bool Take();
  // Seconds until the next point; 0 if full.
  double UntilNext() const;
};

}  // namespace Tessera
