// Coupon codes. The game takes none.
#pragma once

#include <string>

namespace Tessera {

class SingleCouponSystem {
 public:
  bool IsSingleCoupon(const std::string&) const { return false; }
  void OnUseCoupon(const std::string&) {}
};

class PlayfabCouponSystem {
 public:
  void OnUseCoupon(const std::string&) {}
};

}  // namespace Tessera
