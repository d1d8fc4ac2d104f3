// Coupon codes, as the player has typed them: those that the game knows itself, and all others, which the
// back end redeems. Each kind pays once. What came of it is told to the player.
//
//   SingleCouponSystem::IsSingleCoupon(code) ? SingleCouponSystem::OnUseCoupon(code)
//                                            : PlayfabCouponSystem::OnUseCoupon(code);
#pragma once

#include <string>

namespace Tessera {

// Capitals and small letters are the same.
namespace SingleCouponSystem {
bool IsSingleCoupon(const std::string& code);
void OnUseCoupon(const std::string& code);
}  // namespace SingleCouponSystem

namespace PlayfabCouponSystem {
// One code at a time: more are ignored until the answer is there.
void OnUseCoupon(const std::string& couponCode);
}  // namespace PlayfabCouponSystem

}  // namespace Tessera
