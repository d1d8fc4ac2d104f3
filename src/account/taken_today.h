// What comes once a day, whatever the clock does. When it goes back, nobody knows whether it is wrong now or
// was before: so that day gives nothing twice, and the next one is a day like others.
#pragma once

#include <string_view>

#include "engine/date_time.h"

namespace Tessera {

// Whether something was taken today, by the server's day or time at which it was taken last. One that lies
// ahead counts as today's while the clock has just gone back, and no more from the next day on.
bool IsTakenToday(std::string_view lastDay);
bool IsTakenToday(DateTime last);

}  // namespace Tessera
