// Coupon codes. The game takes none.
#pragma once

#include <string>

namespace Tessera {

namespace SingleCouponSystem {
inline bool IsSingleCoupon(const std::string&) {
  return false;
}
inline void OnUseCoupon(const std::string&) {}
}  // namespace SingleCouponSystem

namespace PlayfabCouponSystem {
inline void OnUseCoupon(const std::string&) {}
}  // namespace PlayfabCouponSystem

}  // namespace Tessera
