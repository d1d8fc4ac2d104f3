// Whether skills are cast by themselves, remembered for each account and game server on this device.
#pragma once

#include <string>

namespace Tessera {

namespace AutoSkillUseClientSaveLoadSystem {
std::string GetPlayerPrefKey();
void OnFirstSetAutoSkillUse();  // when play begins
void OnUseAutoSkill();
void OnNotUseAutoSkill();
}  // namespace AutoSkillUseClientSaveLoadSystem

}  // namespace Tessera
