// The player's level: experience gathers by itself, each level is taken by a press of the button.
#pragma once

#include <cstdint>

namespace Tessera {

class PlayerLevelSystem {
 public:
  void OnAddExp(int64_t amount);
  bool IsLevelUp() const;
  int64_t GetNeedExpToNextLevel() const;
  // Takes one level; the caller has asked IsLevelUp() and IsMaxLevel().
  void SetLevelUp();
  bool IsMaxLevel() const;
  float GetExpGaugeFillAmount() const;
  void OnLevelUIChange();
  void OnSetClassGradeLevelUp();
};

}  // namespace Tessera
