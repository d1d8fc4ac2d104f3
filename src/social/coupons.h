// Coupon codes: those that the game knows itself and those of the back end.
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
