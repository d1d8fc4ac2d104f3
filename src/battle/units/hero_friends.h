// Who fights at the hero's side: partners, the helpers of the first stages, and whoever came when he called.
#pragma once

#include <vector>

namespace Tessera {

class PlayerEntity;

std::vector<PlayerEntity*> FriendsOfHero();

// He is gone between two phases: they run to the middle, where he will land. Tells who does.
constexpr double kFriendsRun = .9;  // seconds; he is back after one
std::vector<PlayerEntity*> GatherFriends();

}  // namespace Tessera
