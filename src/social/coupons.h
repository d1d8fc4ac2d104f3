// Coupon codes. The game takes none.
#pragma once

#include <string>

namespace Tessera {

class SingleCouponSystem {
 public:
  bool IsSingleCoupon(const std::string& code) const;
  void OnUseCoupon(const std::string& code);
};

class PlayfabCouponSystem {
 public:
  void OnUseCoupon(const std::string& couponCode);
};

}  // namespace Tessera
