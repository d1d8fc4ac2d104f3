// What the platform asks the player on the game's behalf: a rating in the store and the consent to
// personalised advertisements.
#pragma once

#include "engine/routine.h"

namespace Tessera {

class GoogleReviewSystem {
 public:
  // Asks for a rating once an account.
  void OnShowReviewPopup();

 private:
  RoutineHandle asking_;
};

class SystemGDPRAgreeSystem {
 public:
  void OnFirstCheck();
};

}  // namespace Tessera
