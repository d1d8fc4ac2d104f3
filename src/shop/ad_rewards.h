// Rewards for watching an advertisement. They are given in the action, which runs only when one was watched
// to its reward:
//
//   AdManager::OnShowAd([] { GiveReward(); });
#pragma once

#include "engine/action.h"

namespace Tessera {

namespace AdManager {
// At once for who holds the pass. When no advertisement is ready, the player is asked to try again soon.
void OnShowAd(Action completeAction);
}  // namespace AdManager

}  // namespace Tessera
