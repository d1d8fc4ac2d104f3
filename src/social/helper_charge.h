// Other players' characters don't come to help: there are no calls for help to count.
#pragma once

namespace Tessera {

namespace HelperRecordSystem {
inline void OnCheckPointChargeAndSetDateTime() {}
}  // namespace HelperRecordSystem

}  // namespace Tessera
