#include "social/coupons.h"

namespace Tessera {

bool SingleCouponSystem::IsSingleCoupon(const std::string&) const {
  return false;
}
void SingleCouponSystem::OnUseCoupon(const std::string&) {}

void PlayfabCouponSystem::OnUseCoupon(const std::string&) {}

}  // namespace Tessera
