// The player's level: experience gathers by itself, each level is taken by a press of the button.
#pragma once

#include <cstdint>

namespace Tessera {

namespace PlayerLevelSystem {
void OnAddExp(int64_t amount);
bool IsLevelUp();  // the experience for the next level is there
int64_t GetNeedExpToNextLevel();
// Takes one level; the caller has asked IsMaxLevel() and IsLevelUp().
void SetLevelUp();
bool IsMaxLevel();
float GetExpGaugeFillAmount();
void OnLevelUIChange();
void OnSetClassGradeLevelUp();
}  // namespace PlayerLevelSystem

}  // namespace Tessera
