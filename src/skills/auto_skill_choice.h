// Remembers whether skills are cast automatically, for each account and game server on this device.
#pragma once

#include <string>

namespace Tessera {

namespace AutoSkillUseClientSaveLoadSystem {
std::string GetPlayerPrefKey();
void OnFirstSetAutoSkillUse();  // applies the saved choice; call when play begins
void OnUseAutoSkill();
void OnNotUseAutoSkill();
}  // namespace AutoSkillUseClientSaveLoadSystem

}  // namespace Tessera
