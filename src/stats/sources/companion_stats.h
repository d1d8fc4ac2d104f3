// Stats of passive skills, skins, pets, fairies and partners.
#pragma once

#include <string_view>

namespace Tessera {

class PlayerEntity;

namespace StatDicEnum {
inline constexpr std::string_view PassiveSkill = "PassiveSkill";
inline constexpr std::string_view SkinHave = "SkinHave";
inline constexpr std::string_view SkinWeaponHave = "SkinWeaponHave";
inline constexpr std::string_view PetHave = "PetHave";
inline constexpr std::string_view PetEquip = "PetEquip";
inline constexpr std::string_view PetFairyEquip = "PetFairyEquip";
}  // namespace StatDicEnum

namespace StatPassiveSkillSystem {
void SetPassiveSkillCalculateToStatDic();
}  // namespace StatPassiveSkillSystem

namespace StatSkinSystem {
void SetHaveSkinStatCalculateToDic();
}  // namespace StatSkinSystem

namespace StatSkinWeaponSystem {
void SetHaveSkinWeaponStatCalculateToDic();
}  // namespace StatSkinWeaponSystem

namespace StatPetEquipToStatDicSystem {
void SetPetHaveStatCalculateToDic();
void SetPetEquipStatCalculateToDic();
}  // namespace StatPetEquipToStatDicSystem

namespace StatPetFairyEquipToStatDicSystem {
void SetPetEquipStatCalculateToDic();
}  // namespace StatPetFairyEquipToStatDicSystem

namespace StatPartnerStatToBattleDataSystem {
// Sets the partner's battle data. The damage is proportional to the hero's hyper-critical damage.
void OnSetPartnerBattleData(PlayerEntity& partner, int level, std::string_view statKey);
}  // namespace StatPartnerStatToBattleDataSystem

}  // namespace Tessera
