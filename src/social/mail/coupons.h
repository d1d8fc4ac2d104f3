// Redeems coupon codes as the player has typed them. The game knows some codes itself; the back end redeems
// all others. On each game server, the player gets the reward of each kind of coupon at most once. He is
// notified of the result.
//
//   SingleCouponSystem::IsSingleCoupon(code) ? SingleCouponSystem::OnUseCoupon(code)
//                                            : PlayfabCouponSystem::OnUseCoupon(code);
#pragma once

#include <string>

namespace Tessera {

// The codes that the game knows itself, in upper or lower case.
namespace SingleCouponSystem {
bool IsSingleCoupon(const std::string& code);
void OnUseCoupon(const std::string& code);
}  // namespace SingleCouponSystem

namespace PlayfabCouponSystem {
// Redeems one code at a time. Others are refused until the back end has answered.
void OnUseCoupon(const std::string& couponCode);
}  // namespace PlayfabCouponSystem

}  // namespace Tessera
