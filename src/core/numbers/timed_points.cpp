#include "core/numbers/timed_points.h"

#include <algorithm>

#include "core/numbers/get_date_time.h"

namespace Tessera {

bool TimedPoints::Charge() {
  if (IsFull()) {
    held = most;
    return false;
  }
  const DateTime now = GetDateTime::GetServerTime();
  const bool isFirst = !since.IsSet();
  // If the clock once ran ahead, `since` is in the future. Counting from there could take points away.
  if (isFirst || since > now) since = now;
  const int periods = int(std::min(SecondsBetween(since, now) / period, double(most - held)));
  since = since.AddSeconds(periods * period);
  const int gained = isFirst ? first : periods;
  held += gained;
  return gained > 0;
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
