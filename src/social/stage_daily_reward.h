// The place on the board of the player's tier, as it stands when the day begins, earns the day's reward.
#pragma once

namespace Tessera {

void AskForStageReward();

}  // namespace Tessera
