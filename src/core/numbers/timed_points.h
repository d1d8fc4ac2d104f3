// Points that are spent one by one and come back with time on the server's clock, up to a limit: calls for
// helpers, turns of the wheel. Works on the saved fields that hold them.
//
//   TimedPoints points{saved.HelperPoint, saved.HelperLastPointSetDateTime, 6, 1800};
//   points.Charge();
//   if (points.Take()) ...
#pragma once

#include "engine/date_time.h"

namespace Tessera {

struct TimedPoints {
  int& held;
  DateTime& since;  // when the next point began to come; not set before the first charge
  int most = 0;
  double period = 0;  // seconds
  int first = 1;      // for a new player

  bool IsFull() const { return held >= most; }
  // Adds what has come, and tells whether something has. The begun rest of a period goes on counting.
  bool Charge();
  // False when there is none. From full on the next one begins to come now.
  bool Take();
  // Seconds; 0 when full.
  double UntilNext() const;
};

}  // namespace Tessera
