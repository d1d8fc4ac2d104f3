// Stats of passive skills, skins, pets, fairies and partners.
#pragma once

#include <string_view>

namespace Tessera {

class PlayerEntity;

class StatPassiveSkillSystem {
 public:
  void SetPassiveSkillCalculateToStatDic();
};

class StatSkinSystem {
 public:
  void SetHaveSkinStatCalculateToDic();
};

class StatSkinWeaponSystem {
 public:
  void SetHaveSkinWeaponStatCalculateToDic();
};

class StatPetEquipToStatDicSystem {
 public:
  void SetPetHaveStatCalculateToDic();
  void SetPetEquipStatCalculateToDic();
};

class StatPetFairyEquipToStatDicSystem {
 public:
  void SetPetEquipStatCalculateToDic();
};

class StatPartnerStatToBattleDataSystem {
 public:
  // A partner's strength is a share of the player's.
  void OnSetPartnerBattleData(PlayerEntity& partner, int level, std::string_view statKey);
};

}  // namespace Tessera
