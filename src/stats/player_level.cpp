#include "stats/player_level.h"

namespace Tessera {

void PlayerLevelSystem::OnAddExp(int64_t) {}
bool PlayerLevelSystem::IsLevelUp() const {
  return false;
}
int64_t PlayerLevelSystem::GetNeedExpToNextLevel() const {
  return 0;
}
void PlayerLevelSystem::SetLevelUp() {}
bool PlayerLevelSystem::IsMaxLevel() const {
  return false;
}
float PlayerLevelSystem::GetExpGaugeFillAmount() const {
  return 0;
}
void PlayerLevelSystem::OnLevelUIChange() {}
void PlayerLevelSystem::OnSetClassGradeLevelUp() {}

}  // namespace Tessera
