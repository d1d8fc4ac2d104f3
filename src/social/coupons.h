// Coupon codes, as the player has typed them. The game takes none yet.
#pragma once

#include <string>

#include "core/screens/alert.h"

namespace Tessera {

namespace SingleCouponSystem {
inline bool IsSingleCoupon(const std::string&) {
  return false;
}
inline void OnUseCoupon(const std::string&) {}
}  // namespace SingleCouponSystem

namespace PlayfabCouponSystem {
inline void OnUseCoupon(const std::string&) {
  Alert::FlowNotice::Key("Lang_Default_Not_Yet");
}
}  // namespace PlayfabCouponSystem

}  // namespace Tessera
