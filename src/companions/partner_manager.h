// The weapons of the hero's partners. The partners themselves don't appear in the fight.
#pragma once

#include <cstdint>
#include <string_view>

#include "core/managers/singleton.h"

namespace Tessera {

class PartnerWeaponRecordSystem {
 public:
  // Every copy is a piece of its own, with a number that no other piece ever had.
  void OnAddPartnerWeapon(std::string_view itemKey, int64_t itemAmount);
};

class PartnerSpawnSystem {
 public:
  void OnAllPartnerSpawnAndStart() {}
};

class PartnerManager : public Singleton<PartnerManager> {
 public:
  bool IsDone = false;

  void OnInit();

  PartnerSpawnSystem SpawnSys;
  PartnerWeaponRecordSystem WeaponRecordSys;
};

}  // namespace Tessera
