// Requests that the platform shows to the player: for a rating in the store and for consent to personalised
// advertisements. Failures are only logged.
#pragma once

namespace Tessera {

namespace GoogleReviewSystem {
// Asks for a rating, unless this has already succeeded once for the account.
void OnShowReviewPopup();
}  // namespace GoogleReviewSystem

namespace SystemGDPRAgreeSystem {
void OnFirstCheck();
}  // namespace SystemGDPRAgreeSystem

}  // namespace Tessera
