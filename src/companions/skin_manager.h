// The looks of characters: what there is, what the player has, and how units are dressed.
#pragma once

#include "companions/skin_data.h"
#include "companions/skin_equip.h"
#include "core/managers/singleton.h"

namespace Tessera {

class SkinManager : public Singleton<SkinManager> {
 public:
  bool IsDone = false;

  void OnInit() { IsDone = true; }

  SkinCheckSystem CheckSys;
  SkinInfoDataSystem InfoDataSys;
  SkinEquipSystem EquipSys;
  SkinWeaponEquipSystem WeaponEquipSys;
  SkinFirstGetSystem FirstGetSys;
  SkinMakerLevelConditionSystem MakerLevelConditionSys;
  SkinWeaponCheckSystem WeaponCheckSys;
  SkinWeaponUnEquipSystem WeaponUnEquipSys;
};

}  // namespace Tessera
