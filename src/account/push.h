// The player's consent to push notifications.
#pragma once

#include <string>

namespace Tessera {

namespace PushSystem {
void OnPushAgree();
void OnPushDisagree();
bool IsPushAgree();
// At a start that asks for no terms: agrees while the player hasn't chosen, keeps a choice.
void OnStartAgree();
// Korean players get messages of their own, all others the same ones.
std::string GetTopicName();
}  // namespace PushSystem

}  // namespace Tessera
