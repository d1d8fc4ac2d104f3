// The player's consent to push notifications.
#pragma once

#include <string>

namespace Tessera {

namespace PushSystem {
void OnPushAgree();
void OnPushDisagree();
bool IsPushAgree();
// Call at a start that doesn't show the terms. Agrees unless the player has refused before.
void OnStartAgree();
// The topic to subscribe to: "Korea" for players who read Korean, "Global" for everybody else.
std::string GetTopicName();
}  // namespace PushSystem

}  // namespace Tessera
