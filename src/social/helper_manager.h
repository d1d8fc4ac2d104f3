// Other players' characters don't come to help: there are no calls for help to count.
#pragma once

#include "core/managers/singleton.h"

namespace Tessera {

namespace HelperRecordSystem {
inline void OnCheckPointChargeAndSetDateTime() {}
}  // namespace HelperRecordSystem

}  // namespace Tessera
