// What the platform asks the player on the game's behalf: a rating in the store and the consent to
// personalised advertisements. Failures are for the log; the player sees nothing of them.
#pragma once

namespace Tessera {

class GoogleReviewSystem {
 public:
  // Asks for a rating until it worked once for the account.
  void OnShowReviewPopup();
};

class SystemGDPRAgreeSystem {
 public:
  void OnFirstCheck();

 private:
  void LoadForm();
};

}  // namespace Tessera
