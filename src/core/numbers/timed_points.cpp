#include "core/numbers/timed_points.h"

#include <algorithm>

#include "core/numbers/get_date_time.h"

namespace Tessera {

void TimedPoints::Charge() {
  if (IsFull()) return;
  const DateTime now = GetDateTime::GetServerTime();
  const bool isFirst = !since.IsSet();
  // A clock that once ran ahead must not hold the points back until then.
  if (isFirst || since > now) since = now;
  const double periods = std::min(SecondsBetween(since, now) / period, double(most - held));
  since = since.AddSeconds(int(periods) * period);
  held += isFirst ? first : int(periods);
}

bool TimedPoints::Take() {
  if (held <= 0) return false;
  if (IsFull()) since = GetDateTime::GetServerTime();
  --held;
  return true;
}

double TimedPoints::UntilNext() const {
  return IsFull() ? 0 : period - SecondsBetween(since, GetDateTime::GetServerTime());
}

}  // namespace Tessera
