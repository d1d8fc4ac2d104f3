// The player's level. Experience is added automatically, but a level-up needs the press of a button.
#pragma once

#include <cstdint>

namespace Tessera {

namespace PlayerLevelSystem {
void OnAddExp(int64_t amount);
bool IsLevelUp();  // there is enough experience for the next level
int64_t GetNeedExpToNextLevel();
// Raises the level by one. Check IsMaxLevel() and IsLevelUp() first.
void SetLevelUp();
bool IsMaxLevel();
float GetExpGaugeFillAmount();
void OnLevelUIChange();
void OnSetClassGradeLevelUp();
}  // namespace PlayerLevelSystem

}  // namespace Tessera
