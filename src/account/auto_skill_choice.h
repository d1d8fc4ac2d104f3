// Whether skills are cast by themselves, remembered for each account and game server on this device.
#pragma once

#include <string>

namespace Tessera {

class AutoSkillUseClientSaveLoadSystem {
 public:
  std::string GetPlayerPrefKey() const;
  void OnFirstSetAutoSkillUse();  // when play begins
  void OnUseAutoSkill();
  void OnNotUseAutoSkill();
};

}  // namespace Tessera
