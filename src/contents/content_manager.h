// What there is to play beside the main stage.
#pragma once

namespace Tessera {

// There is no gold wheel to charge with spins.
namespace SpinKingPointChargeCheckSetSystem {
inline void OnCheckAndSetPointAndSetLastChargeDateTime() {}
}  // namespace SpinKingPointChargeCheckSetSystem

}  // namespace Tessera
