// What the platform asks the player on the game's behalf: a rating in the store and the consent to
// personalised advertisements. Failures are for the log; the player sees nothing of them.
#pragma once

namespace Tessera {

namespace GoogleReviewSystem {
// Asks for a rating until it worked once for the account.
void OnShowReviewPopup();
}  // namespace GoogleReviewSystem

namespace SystemGDPRAgreeSystem {
void OnFirstCheck();
}  // namespace SystemGDPRAgreeSystem

}  // namespace Tessera
