// The spins of the gold wheel, which come back with time.
#pragma once

namespace Tessera {

// There is no gold wheel yet, so there is nothing to charge.
namespace SpinKingPointChargeCheckSetSystem {
inline void OnCheckAndSetPointAndSetLastChargeDateTime() {}
}  // namespace SpinKingPointChargeCheckSetSystem

}  // namespace Tessera
