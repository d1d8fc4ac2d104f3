// Rewards for watching advertisements. The caller passes the action that gives the reward:
//
//   AdManager::OnShowAd([] { GiveReward(); });
#pragma once

#include "engine/action.h"

namespace Tessera {

namespace AdManager {
// Runs the action once the player has watched an advertisement long enough, or at once if he owns the ad
// pass. If no advertisement is ready, asks the player to try again soon.
void OnShowAd(Action completeAction);
}  // namespace AdManager

}  // namespace Tessera
